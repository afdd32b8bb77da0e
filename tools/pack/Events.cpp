/*
 * Turns the indented story of one person into the bytes of a tree of events. readEvents puts a
 * root around the story, and Story::write goes down the tree: it writes an event, then reads and
 * writes the blocks inside it in turn. Story::read finds the command of a line in a table, whose
 * function fills in the event. On the way, numbers such as those of maps and shops go to
 * References, and fights and arrivals to Outcomes. What the fights of a story rule out can only be
 * checked once the whole tree is written.
 */
#include "tools/pack/Events.h"

#include <algorithm>
#include <optional>

#include "tools/pack/ByteWriter.h"
#include "tools/pack/Conditions.h"
#include "tools/pack/Map.h"

namespace pack {

namespace {

// These numbers are written as they are at the start of each event. Several commands can share
// one: 'option', 'when' and 'won' are all a Container.
enum EventType {
    Root = 1,
    Dialog = 2,
    Switch = 3,
    Choice = 4,
    Battle = 5,
    JumpMap = 6,
    Shop = 7,
    Mission = 8,
    Break = 9,
    Container = 11,
    Dungeon = 12,
};

enum JumpType { Overland = 0, IntoTheDungeon = 1 };

enum DialogType { FigureSpeaks = 0, PortraitSpeaks = 1, PlayerSpeaks = 2, Narration = 4, PersonAsks = 6 };

constexpr int kPortraits = 16;       // the looks 1 to 16 have portraits
constexpr int kPortraitOfLook = 10;  // added to the number of a look, it gives its portrait

constexpr int groupThatKeepsItsNpc = 1010;  // after fights with other groups, the NPC is hidden for a while

constexpr const char* theirName = "/p/";  // the game puts in the name of the player
constexpr const char* theirPortrait = "1";

// Its inner blocks stay source text until write gets to them. Before that, reading the event may
// take out lines that belong to the event itself, such as 'needs' and 'reply'.
struct Event {
    EventType type;
    Conditions conditions{};
    std::string title{};
    ByteWriter data{};
    std::vector<SourceBlock> inner{};
};

class Story {
public:
    Story(const Person& person, References& references, Outcomes& outcomes)
        : m_person(person), m_references(references), m_outcomes(outcomes) {}

    // Writes type, conditions, title, data and the number of inner events, then these events in
    // the same form. The number counts the blocks that read has left: a fight with 'needs', 'won'
    // and 'lost' below it has 2.
    void write(const Event& event, ByteWriter& out) {
        out.shortInt(event.type);
        out.raw(event.conditions.bytes());
        out.text(event.title);
        out.raw(event.data.bytes());
        out.shortInt(static_cast<int>(event.inner.size()));
        for (const SourceBlock& block : event.inner) write(read(block), out);
    }

    void refuseToFightWhoIsNeeded() {
        // It doesn't matter which of the two comes first in the story, or whether they are on
        // different branches. With several such fights, the last one is named.
        if (m_fight && m_isNeeded)
            m_fight->refuse(m_person.name + " would be gone after the fight, and players need him");
    }

private:
    /// The word with which a line starts, and the function that reads the rest.
    struct Command {
        const char* word;
        EventType type;
        bool isLast;  ///< Nothing but its conditions can stand below it.
        void (Story::*read)(SourceLine& line, Event& event);
    };
    static const Command commands[];

    Event read(const SourceBlock& block) {
        SourceLine line = block.line;
        const Command* command = commands;
        while (command->word && !line.accept(command->word)) command++;
        // The search has stopped at the empty entry that ends the table. This entry has no
        // function to call, so the code below relies on refuse not coming back.
        if (!command->word) line.refuse("'" + line.word("an event") + "' is nothing that can happen here");

        Event event{.type = command->type, .inner = block.inner};
        // Must come before the command's own function: say looks for 'reply' and fight for 'won'
        // in the first inner line, where 'needs' would be in the way.
        if (!event.inner.empty()) takeConditions(event);
        (this->*command->read)(line, event);
        line.end();
        // Must come after the function, because by then 'needs' and 'reply' are gone: a 'say' with
        // both below it has nothing left inside.
        if (command->isLast && !event.inner.empty())
            event.inner.front().line.refuse("nothing can stand below '" + std::string(command->word) + "'");
        return event;
    }

    void takeConditions(Event& event) {
        SourceLine line = event.inner.front().line;
        if (!line.accept("needs")) return;
        event.conditions = readConditions(line, m_references);
        event.inner.erase(event.inner.begin());
    }

    void nothing(SourceLine&, Event&) {}
    void title(SourceLine& line, Event& event) { event.title = line.rest("a text"); }
    void conditions(SourceLine& line, Event& event) { event.conditions = readConditions(line, m_references); }

    void dialog(Event& event, const std::string& message, const std::string& portrait,
                const std::string& name, DialogType type) {
        event.data.text(message);
        event.data.text(portrait);
        event.data.text(name);
        event.data.byte(type);
    }
    void speak(Event& event, const std::string& message) {
        if (m_person.look > kPortraits) return dialog(event, message, "", "", FigureSpeaks);
        // Look 3 gives portrait "13", and look 16 gives "26".
        const std::string portrait = std::to_string(m_person.look + kPortraitOfLook);
        dialog(event, message, portrait, m_person.name, PortraitSpeaks);
    }
    void say(SourceLine& line, Event& event) {
        const std::string message = line.rest("what is said");
        if (event.inner.empty()) return speak(event, message);
        SourceLine reply = event.inner.front().line;
        reply.expect("reply");
        // The answer goes where the other dialogs have the name of the speaker.
        dialog(event, message, "", reply.rest("the answer"), PersonAsks);
        event.inner.erase(event.inner.begin());
    }
    void playerSays(SourceLine& line, Event& event) {
        line.expect("says");
        dialog(event, line.rest("what is said"), theirPortrait, theirName, PlayerSpeaks);
    }
    void narrate(SourceLine& line, Event& event) {
        dialog(event, line.rest("what is told"), "", "", Narration);
    }

    void choose(SourceLine& line, Event& event) {
        event.data.text(line.rest("a question"));
        event.data.text("");
        // Checks only the first word of each, on a copy. The options themselves are read when
        // write gets to them.
        for (const SourceBlock& block : event.inner) {
            SourceLine option = block.line;
            if (!option.accept("option") && !option.accept("mission"))
                option.refuse("only 'option' and 'mission' can be chosen");
        }
    }

    void fight(SourceLine& line, Event& event) {
        const int group = line.integer("a group of monsters", 1, INT32_MAX);
        m_references.use("group", group, line);
        m_outcomes.fights[m_person.npc].insert(group);
        if (group != groupThatKeepsItsNpc) m_fight = line;
        event.data.integer(group);
        // Tells whether 'won' and 'lost' follow as inner events. A 'needs' is already taken out,
        // so a fight with nothing else below it counts as having neither.
        event.data.flag(!event.inner.empty());
        if (event.inner.empty()) return;
        SourceLine won = event.inner.front().line;
        won.expect("won");
        if (event.inner.size() != 2) line.refuse("a fight has 'won' and 'lost' below it, or neither");
        SourceLine lost = event.inner.back().line;
        lost.expect("lost");
    }

    void travel(SourceLine& line, Event& event) {
        const SourceLine where = line;
        line.expect("to");
        const int map = line.integer("a map", 1, INT16_MAX);
        line.expect("at");
        // Cells count from 0 and a map has at most 127 on a side, so 126 is the last one.
        const SourceLine::Pair cell = line.pair("a cell", ',', 0, 126);
        // MapReader refuses this number for a map of its own, so no source could define what would
        // be used here.
        if (map != outOfTheHall) {
            m_references.use("map", map, where);
            m_outcomes.arrivals.push_back({m_person.npc, map, cell, where});
        }
        jump(event, map, cell, Overland);
    }

    void goOn(SourceLine&, Event& event) { jump(event, 0, {0, 0}, IntoTheDungeon); }

    void jump(Event& event, int map, SourceLine::Pair cell, JumpType type) {
        m_isNeeded = true;
        event.data.integer(map);
        event.data.byte(cell.first);
        event.data.byte(cell.second);
        event.data.byte(type);
    }

    void shop(SourceLine& line, Event& event) {
        // To these numbers the game opens other windows: the guild's war and shop, the ranking of the boss.
        constexpr int kOtherWindows[] = {99, 100, 1010};
        const int shop = line.integer("a shop", 1, INT32_MAX);
        m_isNeeded = true;
        if (std::ranges::count(kOtherWindows, shop) == 0) m_references.use("shop", shop, line);
        event.data.byte(0);
        event.data.integer(shop);
        event.data.byte(0);
    }

    void mission(SourceLine& line, Event& event) {
        const int mission = line.integer("a mission", 1, INT16_MAX);
        m_references.use("mission", mission, line);
        // Records that this NPC has the mission: for mission 5 and NPC 101, it defines 101 under
        // "line 'mission 5' in the story of npc".
        m_references.defineAll(storyWithMission(mission), {m_person.npc});
        m_isNeeded = true;
        event.data.shortInt(mission);
    }

    void dungeon(SourceLine& line, Event& event) {
        const int dungeon = line.integer("a dungeon", 1, 127);
        m_isNeeded = true;
        m_references.use("dungeon", dungeon, line);
        event.data.byte(dungeon);
        event.data.byte(0);  // there is no harder dungeon behind it
    }

    const Person& m_person;
    References& m_references;
    Outcomes& m_outcomes;
    // Empty as long as no fight hides the NPC. It keeps the line, so that the refusal at the end
    // can point to it.
    std::optional<SourceLine> m_fight;
    bool m_isNeeded = false;  // the person has a mission, a shop, a dungeon or a way for players
};

// The empty entry at the end stops the search in read, so new commands must go above it.
const Story::Command Story::commands[] = {
    {"say", Dialog, true, &Story::say},
    {"player", Dialog, true, &Story::playerSays},
    {"narrate", Dialog, true, &Story::narrate},
    {"choose", Choice, false, &Story::choose},
    {"option", Container, false, &Story::title},
    {"first", Switch, false, &Story::nothing},
    {"when", Container, false, &Story::conditions},
    {"otherwise", Container, false, &Story::nothing},
    {"fight", Battle, false, &Story::fight},
    {"won", Container, false, &Story::nothing},
    {"lost", Container, false, &Story::nothing},
    {"mission", Mission, true, &Story::mission},
    {"travel", JumpMap, true, &Story::travel},
    {"go on", JumpMap, true, &Story::goOn},
    {"shop", Shop, true, &Story::shop},
    {"dungeon", Dungeon, true, &Story::dungeon},
    {"end", Break, true, &Story::nothing},
    {},
};

}  // namespace

std::string readEvents(const Person& person, const std::vector<SourceBlock>& story, References& references,
                       Outcomes& outcomes) {
    ByteWriter bytes;
    Story events(person, references, outcomes);
    // The root has no line in the source, so it is made here and doesn't pass through read.
    events.write({.type = Root, .inner = story}, bytes);
    events.refuseToFightWhoIsNeeded();
    return bytes.bytes();
}

References::Kind storyWithMission(int mission) {
    return "line 'mission " + std::to_string(mission) + "' in the story of npc";
}

}  // namespace pack
