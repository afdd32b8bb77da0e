/*
 * Runs small stories through the event system and compares the order in which their events begin.
 * A StoryRun turns a StoryEvent into bytes, reads them back as a tree, and listens to the system
 * that plays it. Each title is written down as its event starts, and a dot marks the end. Dialogs,
 * choices and battles stop the story until goOn() completes them, which gives a test time to set
 * an answer or a result first.
 */
#include "game/world/event/QVEventSystem.h"

#include <gtest/gtest.h>

#include "engine/util/QVDataBlock.h"
#include "game/world/condition/QVChecker.h"
#include "game/world/event/QVEventSystemListener.h"
#include "game/world/event/node/QVBattleEvent.h"
#include "game/world/event/node/QVMultiChoiceEvent.h"
#include "game/world/npc/QVNPCReader.h"
#include "tests/support/StoryEvent.h"

using Event = QVGameEvent;

namespace {

// Each number asked for is 10, so an event that needs level 10 is open and one that needs 11 is
// closed.
class AtLevelTen : public QVChecker {
    int32_t getValue(int32_t) override { return 10; }
};

/// Runs a story, and writes down the titles of its events. An event that needs the player waits until the
/// test goes on.
class StoryRun : public QVEventSystemListener {
public:
    explicit StoryRun(const StoryEvent& story) {
        const WireBytes bytes = story.bytes();
        QVDataBlock in(bytes.data(), bytes.size());
        tree = QVNPCReader(in).readGameEvent();
        // The checker and the listener have to be set before the start, because start() already
        // reports events. The story runs up to its first waiting event before the constructor
        // returns, so tests can ask for the current event at once.
        system->setConditionChecker(&player);
        system->setListener(this);
        system->setRootEvent(tree);
        system->start();
    }

    void goOn() { system->completeEvent(system->getCurrentEvent()); }
    std::string toTheEnd() {
        while (!system->isFinished()) goOn();
        return happened;
    }

    void eventStarted(QVEventSystem*, QVGameEvent* event) override {
        // The title has to be written before the event is completed: completing it starts the next
        // event from within this call, and the titles would come out in the wrong order.
        happened += event->getTitle();
        const Event::Type type = event->getType();
        const bool waits = type == Event::Dialog || type == Event::MultiChoice || type == Event::Battle;
        if (!waits) system->completeEvent(event);
    }
    void eventEnded(QVEventSystem*) override { happened += "."; }

    // Declared before the system, which is given its address, so that it is destroyed after the
    // system's reference is released.
    AtLevelTen player;
    engine::Ref<QVGameEvent> tree;
    engine::Ref<QVEventSystem> system = engine::adopt(new QVEventSystem);
    std::string happened;
};

constexpr int kTooHigh = 11;

}  // namespace

TEST(QVEventSystem, TellsWhatIsOpenInOrder) {
    const StoryEvent a{Event::Dialog, "a"}, b{Event::Dialog, "b"}, end{Event::Break, "!"};
    const StoryEvent closed{Event::Dialog, "x", {a}, kTooHigh}, open{Event::Group, "o", {a, b}, 10};
    struct Case {
        std::vector<StoryEvent> story;
        const char* happens;
    };
    // Events below an event come right after it, before its neighbours. In the second story "x" is
    // closed and is passed over with what lies below it, so "a", "o" with its "a" and "b", and the
    // last "b" give "aoabb.". A switch takes its first open branch and leaves the rest, and goes
    // on if none is open. A break ends the whole story, not just its group, and a shop ends it
    // too, without the events below or behind it.
    const Case cases[] = {
        {{}, "."},
        {{a, closed, open, b}, "aoabb."},
        {{{Event::Dialog, "d", {a, b}}, a}, "daba."},
        {{{Event::Switch, "s", {closed, open, a}}, b}, "soabb."},
        {{{Event::Switch, "s", {closed, closed}}, b}, "sb."},
        {{{Event::Group, "o", {end}}, a}, "o!."},
        {{a, {Event::Shop, "$", {b}}, b}, "a$."},
        {{{Event::Mission, "m"}, a}, "a."},  // there is no mission 0
    };
    for (const Case& each : cases)
        EXPECT_EQ(StoryRun({Event::Root, "", each.story}).toTheEnd(), each.happens);
}

TEST(QVEventSystem, EndsOnce) {
    const StoryEvent story{Event::Root, "", {{Event::Dialog, "a"}, {Event::Dialog, "b"}}};
    StoryRun run(story);
    // Stopping writes the dot at once. The two attempts to go on must add neither "b" nor a second
    // dot.
    run.system->stop();
    run.goOn();
    run.goOn();
    EXPECT_EQ(run.happened, "a.");

    run.system = engine::adopt(new QVEventSystem);
    run.system->setListener(&run);
    run.system->start();  // without a story
    EXPECT_FALSE(run.system->isFinished());
    run.system->setRootEvent(run.tree);
    // Starting without a story reported nothing, so the text is still "a." from the first run. The
    // same tree then plays from its beginning and adds "ab.".
    run.system->start();
    EXPECT_EQ(run.toTheEnd(), "a.ab.") << "the first run has left no traces";
}

TEST(QVEventSystem, GoesWhereThePlayerChooses) {
    const StoryEvent closed{Event::Dialog, "x", {}, kTooHigh},
        untitled{Event::Group, "", {{Event::Dialog, "a"}}};
    const StoryEvent choice{Event::MultiChoice, "?", {closed, untitled, {Event::Dialog, "b"}}};
    // Options are numbered among the open branches: "x" is left out, the untitled group is 0 and
    // "b" is 1. Option 0 adds only "a", as the group's title is empty. The numbers 2 and -1 have
    // no branch, and the story goes on with "|".
    const std::pair<int, const char*> cases[] = {{0, "?a|."}, {1, "?b|."}, {2, "?|."}, {-1, "?|."}};
    for (const auto& [option, happens] : cases) {
        StoryRun run({Event::Root, "", {choice, {Event::Dialog, "|"}}});
        auto* event = dynamic_cast<QVMultiChoiceEvent*>(run.system->getCurrentEvent());
        ASSERT_TRUE(event);
        EXPECT_EQ(event->getOptions(), (std::map<int, std::string>{{0, "Option-0"}, {1, "b"}}));
        event->setOptionWithIndex(option);
        EXPECT_EQ(run.toTheEnd(), happens) << option;
    }
}

TEST(QVEventSystem, GoesOnAsTheBattleEnds) {
    const StoryEvent won{Event::Dialog, "w"}, lost{Event::Dialog, "l"};
    struct Case {
        std::vector<StoryEvent> branches;
        bool hasWon;
        const char* happens;
    };
    // The first branch follows a victory and the second a defeat. With a single branch even a
    // defeat leads to it.
    const Case cases[] = {{{won, lost}, true, "fw."}, {{won, lost}, false, "fl."}, {{won}, false, "fw."}};
    for (const Case& each : cases) {
        // The first number is the monster group. The byte after it makes the story go on by the
        // result; the battle at the end of this test has no such data, and there the story stops
        // behind "f".
        const WireBytes keepsResult = WireBytes().i32(12).i8(1);
        StoryRun run({Event::Root, "", {{Event::Battle, "f", each.branches, 0, keepsResult}}});
        auto* battle = dynamic_cast<QVBattleEvent*>(run.system->getCurrentEvent());
        ASSERT_TRUE(battle);
        EXPECT_EQ(battle->getMonsterGroup(), 12);
        // The result has to be known before toTheEnd() completes the battle, since that is when
        // the branch is chosen.
        battle->setBattleResult(each.hasWon);
        EXPECT_EQ(run.toTheEnd(), each.happens);
    }
    EXPECT_EQ(StoryRun({Event::Root, "", {{Event::Battle, "f", {won}}, lost}}).toTheEnd(), "f.");
}

TEST(QVEventSystem, FindsEventsInTheWholeTree) {
    const StoryEvent fights{Event::Group, "", {{Event::Battle, "1"}, {Event::Battle, "2"}}};
    const StoryRun run({Event::Root, "", {{Event::Dialog}, fights, {Event::Battle, "3"}}});
    EXPECT_EQ(run.tree->getEventsOfType(Event::Battle).size(), 3u);
    // The first battle in the order of the story is found, here the one inside the group, although
    // another stands directly below the root.
    QVGameEvent* battle = run.tree->getBattleEvent();
    EXPECT_EQ(battle->getTitle(), "1");
    EXPECT_FALSE(run.tree->hasShopEvent());
    battle->setID(7);
    EXPECT_EQ(QVGameEvent::findGameEventWithID(run.tree, 7), battle);
    EXPECT_EQ(QVGameEvent::findGameEventWithID(run.tree, 8), nullptr);
    EXPECT_EQ(battle->infoSimple(), "QVBattleEvent: id=7 title=1");
}
