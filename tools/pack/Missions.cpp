/*
 * Turns the mission sources into the game's table of missions. A reader takes one block at a time:
 * it reads the heading, passes each inner line to a chain of known words, and checks at the end
 * what no single line can show. On the way it enters the mission's number in the shared
 * references, along with the numbers of the NPCs, maps, items and other things that the lines
 * name. The finished missions are then written one after the other, and the order of those writes
 * is the format of a record.
 */
#include "tools/pack/Missions.h"

#include <algorithm>
#include <span>

#include "tools/pack/ByteWriter.h"
#include "tools/pack/Callings.h"
#include "tools/pack/Events.h"

namespace fs = std::filesystem;

namespace pack {

namespace {

constexpr int maxTargets = 4;  // the game counts no more
// Limits only the items for everybody. Those for a single calling go into `jobItems`, whose size
// is fixed.
constexpr int maxItems = 4;

// Does its work in the constructor, so that the caller can take `mission` out of a temporary
// reader. Each block needs a reader of its own, because the fields keep what earlier lines set.
class MissionReader {
public:
    MissionReader(const SourceBlock& block, References& references) : m_references(references) {
        // Reading changes the line and the block is const, hence the copy. It is used again after
        // the loop, so that those refusals point at the heading.
        SourceLine heading = block.line;
        heading.expect("mission");
        // The number goes out as a short integer, which sets the upper bound. It must be known
        // before the inner lines are read, since `readPerson` builds a key from it.
        mission.id = heading.integer("the number of a mission", 1, INT16_MAX);
        m_references.define("mission", mission.id, heading);
        mission.name = heading.rest("a name");
        for (const SourceBlock& inner : block.inner) {
            SourceLine line = inner.line;
            read(line);
            line.end();
            refuseAnyBelow(inner);
        }
        // Properties may come in any order, so what is missing shows only after the last line.
        if (mission.story.empty()) heading.refuse("this mission has no story");
        if (isNothingToDo()) heading.refuse("this mission ends where it starts, with nothing to do between");
    }

    Mission mission;

private:
    // The first word that fits decides, so the longer `needs no acceptance` must be tried before
    // the plain `needs`, which takes what follows as conditions. A second line for a single value,
    // such as `level` or a text, replaces the first, while targets, gifts, pets and formulas add
    // up.
    void read(SourceLine& line) {
        constexpr int any = INT32_MAX;
        struct Text {
            const char* word;
            std::string Mission::*text;
        };
        // Pairs each word with the field that takes the rest of its line. A new text needs only a
        // row here, besides its field and its place in `writeMission`.
        constexpr Text texts[] = {{"story", &Mission::story},       {"too early", &Mission::tooEarly},
                                  {"accepted", &Mission::accepted}, {"open", &Mission::open},
                                  {"done", &Mission::done},         {"hint", &Mission::hint}};
        for (const Text& text : texts)
            if (line.accept(text.word)) {
                mission.*text.text = line.rest("a text");
                return;
            }

        if (line.accept("main")) {
            mission.isMain = true;
        } else if (line.accept("level")) {
            mission.level = line.integer("a level", 1, 120);
        } else if (line.accept("next")) {
            // Starts at 1, because 0 stays in the field when no mission follows.
            mission.next = line.integer("a mission", 1, INT16_MAX);
            m_references.use("mission", mission.next, line);
        } else if (line.accept("starts")) {
            mission.start = readPerson(line);
        } else if (line.accept("ends")) {
            mission.end = readPerson(line);
        } else if (line.accept("collect")) {
            // Braces are evaluated from left to right, but the item must be read before them, as
            // its id precedes its count there. `collect 3 of 100001 at 104 on 1002` gives count 3,
            // id 100001, NPC 104 and map 1002.
            const Mission::Item item = readItem(line, "item");
            addTarget(line, {Mission::Target::Collect, item.id, item.count, readPlace(line)});
        } else if (line.accept("defeat")) {
            const Mission::Item monster = readItem(line, "monster");
            addTarget(line, {Mission::Target::Defeat, monster.id, monster.count, readPlace(line)});
        } else if (line.accept("exp")) {
            mission.exp = line.integer("experience", 1, any);
        } else if (line.accept("money2")) {
            mission.money2 = line.integer("an amount", 1, any);
        } else if (line.accept("money3")) {
            mission.money3 = line.integer("an amount", 1, any);
        } else if (line.accept("gives")) {
            readGift(line);
        } else if (line.accept("brings pet")) {
            // `writeMission` leaves out pets and formulas, so they reach only those who call
            // `readMissions`.
            mission.pets.push_back(line.integer("a pet", 1, INT32_MAX));
            m_references.use("pet", mission.pets.back(), line);
        } else if (line.accept("teaches formula")) {
            mission.formulas.push_back(line.integer("a formula", 1, INT32_MAX));
            m_references.use("formula", mission.formulas.back(), line);
        } else if (line.accept("repeats")) {
            mission.repeats = true;
        } else if (line.accept("shared")) {
            mission.isShared = true;
        } else if (line.accept("needs no acceptance")) {
            mission.completion = Mission::Completion::NeedsNoAcceptance;
        } else if (line.accept("completes at once")) {
            mission.completion = Mission::Completion::AtOnce;
        } else if (line.accept("needs")) {
            mission.conditions = readConditions(line, m_references);
        } else {
            line.refuse("a mission has no '" + line.word("a property") + "'");
        }
    }

    /// Whether the player could accept the mission and at once hand it in to the same NPC.
    bool isNothingToDo() const {
        // NPC 0 means that the line is missing, so a mission without both `starts` and `ends`
        // isn't taken for one that stays with the same NPC.
        return mission.start.npc != 0 && mission.start.npc == mission.end.npc && mission.targets.empty() &&
               mission.completion == Mission::Completion::Accepted;
    }

    // Reads `at 101 on 1001`, the NPC before the map. Both bounds fit the short integers in which
    // a target's place is written.
    Mission::Place readPlace(SourceLine& line) {
        Mission::Place place;
        line.expect("at");
        place.npc = line.integer("an NPC", 1, INT16_MAX);
        m_references.use("npc", place.npc, line);
        line.expect("on");
        place.map = line.integer("a map", 1, INT16_MAX);
        m_references.use("map", place.map, line);
        return place;
    }

    /// Reads an NPC who gives the mission or rewards it. His story must have the mission.
    Mission::Place readPerson(SourceLine& line) {
        const Mission::Place place = readPlace(line);
        m_references.use(storyWithMission(mission.id), place.npc, line);
        return place;
    }

    // `kind` serves twice: it names the number in a refusal and says among which things the
    // reference is looked for. The count ends at 127, the most that a signed byte holds, since
    // gifts are written with a byte for it.
    Mission::Item readItem(SourceLine& line, const char* kind) {
        Mission::Item item;
        item.count = line.integer("how many", 1, 127);
        line.expect("of");
        item.id = line.integer(kind, 1, INT32_MAX);
        m_references.use(kind, item.id, line);
        return item;
    }

    // Without `to`, the item is for everybody and joins a list of limited length. With it, the
    // item belongs to one calling.
    void readGift(SourceLine& line) {
        const Mission::Item item = readItem(line, "item");
        if (!line.accept("to")) {
            if (mission.items.size() == maxItems) line.refuse("a mission gives four kinds of items at most");
            mission.items.push_back(item);
            return;
        }
        // Callings count from 1 and the array from 0, so calling 3 fills slot 2. An id of 0 marks
        // a free slot, which works because `readItem` takes no id below 1.
        Mission::Item& gift = mission.jobItems[static_cast<size_t>(readCalling(line) - 1)];
        if (gift.id != 0) line.refuse("they have their item already");
        gift = item;
    }

    // Items to collect and monsters to defeat share the limit: two of each leave no room for a
    // fifth target.
    void addTarget(SourceLine& line, const Mission::Target& target) {
        if (mission.targets.size() == maxTargets) line.refuse("the game counts only four targets");
        mission.targets.push_back(target);
    }

    // Belongs to the caller and must outlive the reader.
    References& m_references;
};

// Writes a list of at most one NPC with its length in front: 101 becomes 1, 101, and 0 becomes a
// single 0.
void writeNpcList(int npc, ByteWriter& out) {
    out.integer(npc == 0 ? 0 : 1);
    if (npc != 0) out.integer(npc);
}

void writeItems(std::span<const Mission::Item> items, ByteWriter& out) {
    out.shortInt(static_cast<int>(items.size()));
    for (const Mission::Item& item : items) {
        out.integer(item.id);
        out.byte(item.count);
    }
}

// Each record is read by position, so no write may move, be dropped or change its width. The
// values of `Completion` and `Target::Type` go out as they are, so renumbering them changes the
// file.
void writeMission(const Mission& mission, ByteWriter& out) {
    out.shortInt(mission.id);
    out.text(mission.name);
    out.text(mission.story);
    out.flag(mission.isShared);
    out.flag(mission.repeats);
    out.byte(static_cast<int>(mission.completion));
    // The reverse of the field: 0 is the main line, 1 a side mission.
    out.byte(mission.isMain ? 0 : 1);
    out.shortInt(mission.next);
    out.shortInt(mission.start.map);
    out.shortInt(mission.end.map);
    out.shortInt(0);  // nobody joins when it starts
    out.shortInt(0);  // nor when it ends
    out.shortInt(static_cast<int>(mission.targets.size()));
    for (const Mission::Target& target : mission.targets) {
        out.shortInt(target.type);
        out.integer(target.id);
        out.integer(target.count);
        // Here the map precedes the NPC, unlike in the source line.
        out.shortInt(target.place.map);
        out.shortInt(target.place.npc);
    }
    out.integer(mission.exp);
    out.integer(mission.money2);
    out.integer(mission.money3);
    writeItems(mission.items, out);
    // The position in this list tells the calling, so it has all four entries or none. A single
    // gift to calling 3 gives the length 4, with id 0 and count 0 in the other three entries.
    const bool hasJobItems =
        std::ranges::any_of(mission.jobItems, [](const auto& item) { return item.id != 0; });
    writeItems(hasJobItems ? std::span(mission.jobItems) : std::span<const Mission::Item>(), out);
    out.text(mission.done);
    out.text(mission.open);
    out.text(mission.hint);
    out.text(mission.tooEarly);
    out.text(mission.accepted);
    writeNpcList(mission.start.npc, out);
    writeNpcList(mission.end.npc, out);
    out.raw(mission.conditions.bytes());
    out.shortInt(mission.level);
}

}  // namespace

// A file may hold several missions. They keep the order of the files and, within one, of the
// blocks.
std::vector<Mission> readMissions(const fs::path& missions, References& references) {
    std::vector<Mission> all;
    for (const fs::path& file : sourcesIn(missions, ".txt"))
        for (const SourceBlock& block : readBlocks(file))
            all.push_back(MissionReader(block, references).mission);
    return all;
}

void addMissions(const fs::path& missions, References& references, Resources& resources) {
    RecordList records;
    for (const Mission& mission : readMissions(missions, references)) writeMission(mission, records.add());
    resources["map/event/mission.dat"] = records.bytes();
}

}  // namespace pack
