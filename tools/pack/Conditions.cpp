#include "tools/pack/Conditions.h"

#include <vector>

#include "tools/pack/ByteWriter.h"

namespace pack {

namespace {

struct Code {
    const char* word;
    int code;
};

constexpr Code attributes[] = {{"level", 1}, {"job", 5}};
constexpr Code operators[] = {{"=", 1}, {"<=", 2}, {">=", 3}, {"<", 4}, {">", 5}, {"!=", 6}};
constexpr Code missionStates[] = {{"completed", 80}, {"accepted", 81}};

template <size_t N>
int readCode(SourceLine& line, const Code (&codes)[N], const char* what) {
    std::string words;
    for (const Code& code : codes) {
        if (line.accept(code.word)) return code.code;
        words += std::string(" ") + code.word;
    }
    line.refuse(std::string(what) + " is expected, one of" + words);
}

void writeCondition(ByteWriter& set, int type, int comparison, int value) {
    set.shortInt(type);
    set.byte(comparison);
    set.integer(value);
}

void readCondition(SourceLine& line, References& references, ByteWriter& set) {
    if (line.accept("mission")) {
        const int mission = line.integer("the number of a mission", 1, INT16_MAX);
        references.use("mission", mission, line);
        writeCondition(set, readCode(line, missionStates, "the state of a mission"), 1, mission);
    } else {
        const int attribute = readCode(line, attributes, "'mission' or something that the player has");
        const int comparison = readCode(line, operators, "a comparison");
        writeCondition(set, attribute, comparison, line.integer("the other side", INT32_MIN, INT32_MAX));
    }
}

}  // namespace

std::string readConditions(SourceLine& line, References& references) {
    int sets = 0;
    ByteWriter all;
    do {
        int count = 0;
        ByteWriter set;
        do {
            readCondition(line, references, set);
            count++;
        } while (line.accept("and"));
        all.byte(count);
        all.raw(set.bytes());
        sets++;
    } while (line.accept("or"));
    line.end();

    ByteWriter group;
    group.byte(sets);
    return group.bytes() + all.bytes();
}

std::string noConditions() {
    return std::string(1, '\0');
}

}  // namespace pack
