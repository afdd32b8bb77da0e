#include "tools/pack/Missions.h"

#include <vector>

#include "tools/pack/ByteWriter.h"
#include "tools/pack/Conditions.h"

namespace fs = std::filesystem;

namespace pack {

namespace {

constexpr int maxTargets = 4;  // the game counts no more
constexpr int maxItems = 4;

struct Place {
    int npc = 0;
    int map = 0;
};

struct Target {
    int type;
    int id;
    int count;
    Place place;
};

struct Item {
    int id;
    int count;
};

struct Mission {
    int id = 0;
    int type = 1;
    int level = 1;
    int next = 0;
    bool repeats = false;
    bool isShared = false;
    int completeType = 0;
    Place start;
    Place end;
    std::string name, story, tooEarly, accepted, open, done, hint;
    std::vector<Target> targets;
    int exp = 0, money2 = 0, money3 = 0;
    std::vector<Item> items;
    std::string conditions = noConditions();
};

class MissionReader {
public:
    MissionReader(const SourceBlock& block, References& references) : m_references(references) {
        SourceLine heading = block.line;
        heading.expect("mission");
        mission.id = heading.integer("the number of a mission", 1, INT16_MAX);
        m_references.define("mission", mission.id, heading);
        mission.name = heading.rest("a name");
        for (const SourceBlock& inner : block.inner) {
            SourceLine line = inner.line;
            read(line);
            line.end();
            if (!inner.inner.empty()) inner.inner.front().line.refuse("nothing can stand below this line");
        }
        if (mission.story.empty()) heading.refuse("this mission has no story");
    }

    Mission mission;

private:
    void read(SourceLine& line) {
        constexpr int any = INT32_MAX;
        struct Text {
            const char* word;
            std::string Mission::*text;
        };
        constexpr Text texts[] = {{"story", &Mission::story},       {"too early", &Mission::tooEarly},
                                  {"accepted", &Mission::accepted}, {"open", &Mission::open},
                                  {"done", &Mission::done},         {"hint", &Mission::hint}};
        for (const Text& text : texts)
            if (line.accept(text.word)) {
                mission.*text.text = line.rest("a text");
                return;
            }

        if (line.accept("main")) {
            mission.type = 0;
        } else if (line.accept("level")) {
            mission.level = line.integer("a level", 1, 120);
        } else if (line.accept("next")) {
            mission.next = line.integer("a mission", 1, INT16_MAX);
            m_references.use("mission", mission.next, line);
        } else if (line.accept("starts")) {
            mission.start = readPlace(line);
        } else if (line.accept("ends")) {
            mission.end = readPlace(line);
        } else if (line.accept("collect")) {
            const Item item = readItem(line, "item");
            addTarget(line, {1, item.id, item.count, readPlace(line)});
        } else if (line.accept("defeat")) {
            const Item monster = readItem(line, "monster");
            addTarget(line, {2, monster.id, monster.count, readPlace(line)});
        } else if (line.accept("exp")) {
            mission.exp = line.integer("experience", 1, any);
        } else if (line.accept("money2")) {
            mission.money2 = line.integer("an amount", 1, any);
        } else if (line.accept("money3")) {
            mission.money3 = line.integer("an amount", 1, any);
        } else if (line.accept("gives")) {
            if (mission.items.size() == maxItems) line.refuse("a mission gives four kinds of items at most");
            mission.items.push_back(readItem(line, "item"));
        } else if (line.accept("repeats")) {
            mission.repeats = true;
        } else if (line.accept("shared")) {
            mission.isShared = true;
        } else if (line.accept("needs no acceptance")) {
            mission.completeType = 1;
        } else if (line.accept("needs")) {
            mission.conditions = readConditions(line, m_references);
        } else {
            line.refuse("a mission has no '" + line.word("a property") + "'");
        }
    }

    Place readPlace(SourceLine& line) {
        Place place;
        line.expect("at");
        place.npc = line.integer("an NPC", 1, INT16_MAX);
        m_references.use("npc", place.npc, line);
        line.expect("on");
        place.map = line.integer("a map", 1, INT16_MAX);
        m_references.use("map", place.map, line);
        return place;
    }

    Item readItem(SourceLine& line, const char* kind) {
        Item item;
        item.count = line.integer("how many", 1, 127);
        line.expect("of");
        item.id = line.integer(kind, 1, INT32_MAX);
        m_references.use(kind, item.id, line);
        return item;
    }

    void addTarget(SourceLine& line, const Target& target) {
        if (mission.targets.size() == maxTargets) line.refuse("the game counts only four targets");
        mission.targets.push_back(target);
    }

    References& m_references;
};

void writeNpcList(int npc, ByteWriter& out) {
    out.integer(npc == 0 ? 0 : 1);
    if (npc != 0) out.integer(npc);
}

void writeMission(const Mission& mission, ByteWriter& out) {
    out.shortInt(mission.id);
    out.text(mission.name);
    out.text(mission.story);
    out.flag(mission.isShared);
    out.flag(mission.repeats);
    out.byte(mission.completeType);
    out.byte(mission.type);
    out.shortInt(mission.next);
    out.shortInt(mission.start.map);
    out.shortInt(mission.end.map);
    out.shortInt(0);  // nobody joins when it starts
    out.shortInt(0);  // nor when it ends
    out.shortInt(static_cast<int>(mission.targets.size()));
    for (const Target& target : mission.targets) {
        out.shortInt(target.type);
        out.integer(target.id);
        out.integer(target.count);
        out.shortInt(target.place.map);
        out.shortInt(target.place.npc);
    }
    out.integer(mission.exp);
    out.integer(mission.money2);
    out.integer(mission.money3);
    out.shortInt(static_cast<int>(mission.items.size()));
    for (const Item& item : mission.items) {
        out.integer(item.id);
        out.byte(item.count);
    }
    out.shortInt(0);  // no item for one job only
    out.text(mission.done);
    out.text(mission.open);
    out.text(mission.hint);
    out.text(mission.tooEarly);
    out.text(mission.accepted);
    writeNpcList(mission.start.npc, out);
    writeNpcList(mission.end.npc, out);
    out.raw(mission.conditions);
    out.shortInt(mission.level);
}

}  // namespace

void addMissions(const fs::path& missions, References& references, Resources& resources) {
    RecordList records;
    for (const fs::path& file : sourcesIn(missions, ".txt"))
        for (const SourceBlock& block : readBlocks(file))
            writeMission(MissionReader(block, references).mission, records.add());
    resources["map/event/mission.dat"] = records.bytes();
}

void addMonsters(const fs::path& monsters, References& references, Resources& resources) {
    RecordList records;
    for (SourceLine& line : readSource(monsters)) {
        line.expect("monster");
        const int id = line.integer("the number of a monster", 1, INT32_MAX);
        references.define("monster", id, line);
        ByteWriter& record = records.add();
        record.integer(id);
        record.text(line.rest("a name"));
    }
    resources["map/event/monster.dat"] = records.bytes();
}

}  // namespace pack
