/*
 * Turns the text sources of NPCs and of looks into two tables of records among the resources,
 * npc.dat and icon.dat. A source may give the properties of an NPC in any order, but a record has
 * them in a fixed one, so each NPC is first read into an Npc and then written from it. Numbers go
 * through the shared References, which lets an NPC name a look or a mission that is read later.
 * Whether they exist turns out only when References::check is called after all sources.
 */
#include "tools/pack/Npcs.h"

#include <array>

#include "tools/pack/ByteWriter.h"

namespace fs = std::filesystem;

namespace pack {

namespace {

// A look below this number must be defined in the source of looks; from here on it's written
// without being looked up. So "look 3" needs a definition and "look 10001" doesn't.
constexpr int firstOwnFigure = 10001;  // below are the looks
constexpr int lookPlaces = 12;

// The states of one mission as bits: new 1, open 2, done 4, completed 8. With both fields 0 it
// fills an unused place in the record.
struct MissionStates {
    int flags = 0;
    int mission = 0;
};

struct Npc {
    int id = 0;
    std::string name;
    int type = 1;
    int look = 0;
    SourceLine::Pair range{0, 0};
    bool waitsForTap = true;
    std::string greeting;
    std::vector<std::string> whispers;
    std::vector<MissionStates> shownWhile;
    std::string events;
};

// Joins the states behind the number of the mission: "3 new, open" gives mission 3 and flags 1 | 2
// = 3. The loop reads before it looks for the end, so a mission without any state is refused.
MissionStates readMissionStates(SourceLine& line, References& references) {
    MissionStates states;
    states.mission = line.integer("a mission", 1, INT16_MAX);
    references.use("mission", states.mission, line);
    do {
        const std::string state = line.word("new, open, done or completed");
        // Words end at blanks, so a comma is still attached to the state. Without one, find
        // returns npos and substr takes the whole word.
        const std::string name = state.substr(0, state.find(','));
        const int flag = name == "new"         ? 1
                         : name == "open"      ? 2
                         : name == "done"      ? 4
                         : name == "completed" ? 8
                                               : 0;
        if (flag == 0) line.refuse("a mission is new, open, done or completed, not '" + name + "'");
        states.flags |= flag;
    } while (!line.atEnd());
    return states;
}

Npc readNpc(const SourceBlock& block, References& references, Outcomes& outcomes) {
    Npc npc;
    // Reading uses a line up, so a copy is read and the block stays as it was.
    SourceLine heading = block.line;
    heading.expect("npc");
    npc.id = heading.integer("the number of an NPC", 1, INT16_MAX);
    references.define("npc", npc.id, heading);
    npc.name = heading.rest("a name");
    const SourceBlock* story = nullptr;

    for (const SourceBlock& inner : block.inner) {
        SourceLine line = inner.line;
        // A phrase that doesn't match takes nothing from the line, so the phrases can be tried one
        // after the other.
        if (line.accept("look")) {
            npc.look = line.integer("a look", 1, INT16_MAX);
            if (npc.look < firstOwnFigure) references.use("look", npc.look, line);
        } else if (line.accept("wanders")) {
            npc.range = line.pair("how far", 'x', 0, 20);
        } else if (line.accept("meets whoever comes near")) {
            npc.waitsForTap = false;
        } else if (line.accept("is a way out")) {
            npc.type = 3;
        } else if (line.accept("is a guard")) {
            npc.type = 2;
        } else if (line.accept("greets")) {
            npc.greeting = line.rest("a greeting");
        } else if (line.accept("whispers")) {
            if (npc.whispers.size() == 2) line.refuse("two whispers are all that an NPC has");
            npc.whispers.push_back(line.rest("a whisper"));
        } else if (line.accept("shown while mission")) {
            if (npc.shownWhile.size() == 2) line.refuse("two missions are all that an NPC looks at");
            npc.shownWhile.push_back(readMissionStates(line, references));
        } else if (line.accept("story")) {
            // The story is only remembered here: readEvents needs the look, which may stand below
            // the story. The `continue` passes by the refusal of indented lines, which a story
            // has.
            story = &inner;
            continue;
        } else {
            line.refuse("nobody can '" + line.word("a property") + "'");
        }
        line.end();
        refuseAnyBelow(inner);
    }
    // The source can't say 0, as looks start at 1, so 0 means that there was no such line.
    if (npc.look == 0) heading.refuse(npc.name + " has no look");
    if (story) npc.events = readEvents({npc.id, npc.name, npc.look}, story->inner, references, outcomes);
    // A record has two whispers in any case; missing ones are written as empty texts.
    npc.whispers.resize(2);
    return npc;
}

// Nothing in a record names its fields, so the order and the width of these writes are the format.
// What reads npc.dat must change along with them.
void writeNpc(const Npc& npc, ByteWriter& out) {
    constexpr int visible = 1;
    constexpr int visibleByMissions = 3;
    out.shortInt(npc.id);
    out.byte(npc.type);
    out.shortInt(npc.look);
    out.byte(npc.range.first);
    out.byte(npc.range.second);
    out.byte(npc.waitsForTap ? 1 : 0);
    out.byte(npc.shownWhile.empty() ? visible : visibleByMissions);
    out.text(npc.name);
    out.text(npc.greeting);
    for (const std::string& whisper : npc.whispers) out.text(whisper);
    for (size_t i = 0; i < 2; i++) {
        // Both places are written even when fewer missions are given: an unused one has flags 0
        // and mission 0.
        const MissionStates states = i < npc.shownWhile.size() ? npc.shownWhile[i] : MissionStates();
        out.byte(states.flags);
        out.shortInt(states.mission);
    }
    out.byte(0);  // from hour
    out.byte(0);  // to hour
    // Tells whether events follow, since an NPC without a story adds no bytes after it.
    out.flag(!npc.events.empty());
    out.raw(npc.events);
}

}  // namespace

Npcs addNpcs(const fs::path& npcs, References& references, Resources& resources) {
    Npcs all;
    RecordList records;
    // The files come sorted by name, so the records have the same order on every machine.
    for (const fs::path& file : sourcesIn(npcs, ".txt"))
        for (const SourceBlock& block : readBlocks(file)) {
            const Npc npc = readNpc(block, references, all.outcomes);
            // The maps need these NPCs with their range; for those who wait for a tap, nothing is
            // kept.
            if (!npc.waitsForTap) all.meetingWhoComesNear.emplace(npc.id, npc.range);
            writeNpc(npc, records.add());
        }
    resources["map/event/npc.dat"] = records.bytes();
    return all;
}

void addLooks(const fs::path& looks, References& references, Resources& resources) {
    RecordList records;
    for (SourceLine& line : readSource(looks)) {
        line.expect("look");
        const int id = line.integer("the number of a look", 1, firstOwnFigure - 1);
        references.define("look", id, line);
        const bool isWoman = line.accept("woman");
        // A line with neither word is refused, so a forgotten sex doesn't pass as "man".
        if (!isWoman) line.expect("man");
        const std::string label = line.word("a label");
        // One element more than there are places, so that places count from 1 as in the source.
        // Those that the line doesn't name stay 0.
        std::array<int, lookPlaces + 1> places{};
        while (!line.atEnd()) {
            // The limits of a pair hold for both numbers, so the place needs its own check before
            // it serves as an index. "1=10002" sets places[1] to 10002.
            const SourceLine::Pair place = line.pair("a place and what fills it", '=', 1, 300000);
            if (place.first > lookPlaces) line.refuse("a figure has 12 places");
            places[static_cast<size_t>(place.first)] = place.second;
        }

        ByteWriter& record = records.add();
        record.integer(id);
        record.flag(isWoman);
        record.text(label);
        for (int place = 1; place <= lookPlaces; place++) record.integer(places[static_cast<size_t>(place)]);
    }
    resources["map/event/icon.dat"] = records.bytes();
}

}  // namespace pack
