/*
 * Turns the text of conditions into sets and the sets into bytes. readConditions splits the line
 * at "or" into sets and at "and" into conditions, and readCondition takes one condition from it
 * with the help of small tables of words. bytes() writes the result, while compares() does the
 * arithmetic for isMetBy.
 */
#include "tools/pack/Conditions.h"

#include "tools/pack/ByteWriter.h"

namespace pack {

namespace {

template <class T>
struct Word {
    const char* word;
    T meaning;
};

constexpr Word<Condition::Subject> kAttributes[] = {{"level", Condition::Level}, {"job", Condition::Job}};
constexpr Word<Condition::Comparison> kComparisons[] = {
    {"=", Condition::Equal}, {"<=", Condition::AtMost}, {">=", Condition::AtLeast},
    {"<", Condition::Below}, {">", Condition::Above},   {"!=", Condition::Different}};
constexpr Word<Condition::Subject> kMissionStates[] = {{"completed", Condition::MissionCompleted},
                                                       {"accepted", Condition::MissionAccepted}};

template <class T, size_t N>
T readWord(SourceLine& line, const Word<T> (&known)[N], const char* what) {
    // Gathers the words tried so far, so that the message can list all of them when none fits.
    std::string words;
    for (const Word<T>& word : known) {
        if (line.accept(word.word)) return word.meaning;
        words += std::string(" ") + word.word;
    }
    line.refuse(std::string(what) + " is expected, one of" + words);
}

Condition readCondition(SourceLine& line, References& references) {
    if (line.accept("mission")) {
        const int mission = line.integer("the number of a mission", 1, INT16_MAX);
        references.use("mission", mission, line);
        // isMetBy doesn't look at the comparison of a mission, so Equal only fills the field.
        return {readWord(line, kMissionStates, "the state of a mission"), Condition::Equal, mission};
    }
    const auto attribute = readWord(line, kAttributes, "'mission' or something that the player has");
    const auto comparison = readWord(line, kComparisons, "a comparison");
    return {attribute, comparison, line.integer("the other side", INT32_MIN, INT32_MAX)};
}

}  // namespace

bool Condition::compares(int32_t actual) const {
    switch (comparison) {
        case Equal:
            return actual == value;
        case AtMost:
            return actual <= value;
        case AtLeast:
            return actual >= value;
        case Below:
            return actual < value;
        case Above:
            return actual > value;
        case Different:
            return actual != value;
    }
    // Reached only when the comparison holds a number outside the enum.
    return false;
}

// Both counts are single bytes, so more than 255 sets, or conditions in a set, make ByteWriter
// throw. A condition takes 7 bytes. "level >= 5" alone becomes 1 set, 1 condition, 0 1 for the
// level, 3 for ">=" and 0 0 0 5. Without sets there is just one zero byte.
std::string Conditions::bytes() const {
    ByteWriter out;
    out.byte(static_cast<int>(sets.size()));
    for (const std::vector<Condition>& set : sets) {
        out.byte(static_cast<int>(set.size()));
        for (const Condition& condition : set) {
            out.shortInt(condition.subject);
            out.byte(condition.comparison);
            out.integer(condition.value);
        }
    }
    return out.bytes();
}

Conditions readConditions(SourceLine& line, References& references) {
    Conditions conditions;
    do {
        // The reference stays valid while the set is filled, because the next set is added only
        // after the inner loop. "level >= 5 and mission 3 completed or job = 2" gives a set of two
        // conditions and a set of one.
        std::vector<Condition>& set = conditions.sets.emplace_back();
        do set.push_back(readCondition(line, references));
        while (line.accept("and"));
    } while (line.accept("or"));
    line.end();
    return conditions;
}

}  // namespace pack
