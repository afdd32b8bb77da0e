/*
 * Reads monsters and the groups in which they fight, and writes the small part of them that the
 * client gets, numbers and names. Both kinds of blocks go the same way: the heading gives the
 * number, each inner line adds a property or a member, and a last check finds what is still
 * missing. Numbers that name other things go into the shared references. The full data is returned
 * to those who call the two reading functions, while the table is made from the monsters alone.
 */
#include "tools/pack/Monsters.h"

#include <algorithm>

#include "tools/pack/ByteWriter.h"
#include "tools/pack/Callings.h"

namespace fs = std::filesystem;

namespace pack {

namespace {

// In characters, not bytes.
constexpr size_t kWidthOfBubble = 7;

// Reads the `at 30` that ends a habit or a gift. A share of 0 is refused, as such a line would
// have no effect.
int readChance(SourceLine& line) {
    line.expect("at");
    return line.integer("a share in percent", 1, 100);
}

// `kind` is both the name of the number in a refusal and the kind under which the reference is
// noted.
int readReference(SourceLine& line, const char* kind, References& references) {
    const int id = line.integer(kind, 1, INT32_MAX);
    references.use(kind, id, line);
    return id;
}

std::string readWords(SourceLine& line) {
    std::string words = line.rest("what it says");
    // In UTF-8, each byte of a character after its first has the form 10xxxxxx. Leaving those out
    // counts characters: 不给！ has nine bytes, but counts as three.
    const auto startsCharacter = [](char byte) { return (byte & 0xC0) != 0x80; };
    if (static_cast<size_t>(std::ranges::count_if(words, startsCharacter)) > kWidthOfBubble)
        line.refuse("seven characters fit into the bubble");
    return words;
}

/// False when the line has no number of this kind.
bool readNumber(SourceLine& line, Monster& monster) {
    struct Number {
        const char* word;
        int Monster::*number;
        int lowest;
        int highest;
    };
    // The lowest figure is far above 0, so 0 can mean that none was given. `readMonster` relies on
    // that.
    constexpr Number numbers[] = {
        {"figure", &Monster::figure, 10001, INT16_MAX},
        {"level", &Monster::level, 1, 120},
        {"hit points", &Monster::hitPoints, 1, 100'000},
        {"speed", &Monster::speed, 1, 1000},
        {"attack", &Monster::attack, 1, 1000},
        {"defence", &Monster::defence, 1, 1000},
        {"dodges", &Monster::dodge, 0, 90},
        {"hits hard", &Monster::heavyBlows, 0, 100},
    };
    // The search itself consumes the word: `accept` succeeds at the matching row, and only the
    // number remains to be read with that row's bounds.
    const auto* found =
        std::ranges::find_if(numbers, [&](const Number& number) { return line.accept(number.word); });
    if (found == std::end(numbers)) return false;
    monster.*found->number = line.integer("a number", found->lowest, found->highest);
    return true;
}

// Tries the plain numbers first, then the other words. Lines with `says`, habits and gifts add up,
// while a repeated single value replaces the earlier one.
void readProperty(SourceLine& line, Monster& monster, References& references) {
    using Habit = Monster::Habit;
    if (readNumber(line, monster)) return;
    if (line.accept("calling")) {
        monster.calling = readCalling(line);
    } else if (line.accept("magic")) {
        monster.isMagic = true;
    } else if (line.accept("pet")) {
        monster.pet = readReference(line, "pet", references);
    } else if (line.accept("says")) {
        monster.words.push_back(readWords(line));
    } else if (line.accept("uses")) {
        line.expect("skill");
        const int skill = readReference(line, "skill", references);
        // The skill is read in a statement of its own, before its chance, as in the line: `uses
        // skill 1701 at 30` gives skill 1701 and chance 30.
        monster.habits.push_back({Habit::UsesSkill, skill, readChance(line)});
    } else if (line.accept("defends")) {
        monster.habits.push_back({Habit::Defends, 0, readChance(line)});
    } else if (line.accept("eats")) {
        monster.habits.push_back({Habit::Eats, 0, readChance(line)});
    } else if (line.accept("runs away")) {
        monster.habits.push_back({Habit::RunsAway, 0, readChance(line)});
    } else if (line.accept("leaves")) {
        const int item = readReference(line, "item", references);
        monster.gifts.push_back({item, readChance(line)});
    } else {
        line.refuse("no monster has '" + line.word("a property") + "'");
    }
}

Monster readMonster(const SourceBlock& block, References& references) {
    Monster monster;
    SourceLine heading = block.line;
    heading.expect("monster");
    monster.id = heading.integer("the number of a monster", 1, 9999);  // players are those from 10000 on
    references.define("monster", monster.id, heading);
    monster.name = heading.rest("a name");
    for (const SourceBlock& inner : block.inner) {
        SourceLine line = inner.line;
        readProperty(line, monster, references);
        line.end();
        refuseAnyBelow(inner);
    }
    // Level and percentages have defaults, but a figure has none, so it must be given.
    if (monster.figure == 0) heading.refuse(monster.name + " has no figure");
    return monster;
}

MonsterGroup::Member readMember(SourceLine& line, References& references) {
    const int monster = readReference(line, "monster", references);
    line.expect("at");
    const int place = line.integer("a place", 0, 9);
    // The level comes last and may be missing. `monster 3 at 4 level 16` gives 3, 4, 16, and
    // without a level the 0 stands for the monster's own.
    return {monster, place, line.accept("level") ? line.integer("a level", 1, 120) : 0};
}

// A new group already has one empty wave, which takes the members above the first `next wave`.
MonsterGroup readGroup(const SourceBlock& block, References& references) {
    MonsterGroup group;
    SourceLine heading = block.line;
    heading.expect("group");
    group.id = heading.integer("the number of a group", 1, INT32_MAX);
    references.define("group", group.id, heading);
    heading.end();
    for (const SourceBlock& inner : block.inner) {
        SourceLine line = inner.line;
        // Fetched anew for each line, because adding a wave can move the others in memory and
        // leave an older reference dangling.
        std::vector<MonsterGroup::Member>& wave = group.waves.back();
        if (line.accept("next wave")) {
            group.waves.emplace_back();
        } else if (line.accept("lets itself be caught")) {
            group.letsCatch = true;
        } else {
            line.expect("monster");
            const MonsterGroup::Member member = readMember(line, references);
            // Only the current wave is searched, so the same place may be taken again in the next
            // one.
            if (std::ranges::find(wave, member.place, &MonsterGroup::Member::place) != wave.end())
                line.refuse("somebody stands there already");
            wave.push_back(member);
        }
        line.end();
        refuseAnyBelow(inner);
    }
    // Finds a group without monsters, and also a `next wave` that stands first, last or twice in a
    // row.
    for (const auto& wave : group.waves)
        if (wave.empty()) heading.refuse("a wave of this group has nobody");
    return group;
}

}  // namespace

// The map sorts the monsters by number, whatever their order in the source. `emplace` would keep
// the first of two with the same number.
std::map<int, Monster> readMonsters(const fs::path& monsters, References& references) {
    std::map<int, Monster> all;
    for (const SourceBlock& block : readBlocks(monsters)) {
        Monster monster = readMonster(block, references);
        all.emplace(monster.id, std::move(monster));
    }
    return all;
}

std::map<int, MonsterGroup> readGroups(const fs::path& groups, References& references) {
    std::map<int, MonsterGroup> all;
    for (const SourceBlock& block : readBlocks(groups)) {
        MonsterGroup group = readGroup(block, references);
        all.emplace(group.id, std::move(group));
    }
    return all;
}

// The groups are read only for the checks and references that this brings, so the result is
// dropped. The records follow the monsters' numbers, as the map is sorted.
void addMonsters(const fs::path& sources, References& references, Resources& resources) {
    readGroups(sources / "groups.txt", references);
    RecordList records;
    for (const auto& [id, monster] : readMonsters(sources / "monsters.txt", references)) {
        ByteWriter& record = records.add();
        record.integer(id);
        record.text(monster.name);
    }
    resources["map/event/monster.dat"] = records.bytes();
}

}  // namespace pack
