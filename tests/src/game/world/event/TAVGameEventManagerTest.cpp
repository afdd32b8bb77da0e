/*
 * Plays stories told by NPCs in the running game, with its popups, input and changes of scene.
 * tell() puts an NPC on the map and triggers its story; where the story went is seen from the
 * player's column after a jump, and whether it is over from isEventStarted(). A fight reaches
 * across scenes: the event waits while the battle's scene replaces the map, and goes on by the
 * result when the map is back. Many tests also check that the end of a story leaves its NPC free
 * and no popup behind.
 */
#include "game/world/event/TAVGameEventManager.h"

#include "game/battle/TAVBattle.h"
#include "game/net/msg/TAVMsgMission.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/scene/TAVBaseScene.h"
#include "game/view/story/TAVBasicDialogPopupView.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/world/CModelMover.h"
#include "game/world/CPlayer.h"
#include "game/world/TAVPlayerCollisionHandler.h"
#include "game/world/event/node/QVDialogEvent.h"
#include "platform/engine/input/KeyListener.h"
#include "platform/engine/tree/FadeTransition.h"
#include "tests/support/InTheGame.h"
#include "tests/support/NPCDefinition.h"

using Event = QVGameEvent;

namespace {

constexpr int kVillage = 1001;

/// The player finds himself in another cell of the village, which shows that the story has come here.
StoryEvent moveTo(int gx, int gy) {
    return {.type = Event::JumpMap, .data = WireBytes().i32(kVillage).i8(gx).i8(gy).i8(0)};
}

// The last byte is 1 as soon as there are branches, so that the result of the fight chooses
// between them.
StoryEvent fight(const std::vector<StoryEvent>& below) {
    return {.type = Event::Battle, .below = below, .data = WireBytes().i32(1).i8(!below.empty())};
}

StoryEvent shop(int id) {
    return {.type = Event::Shop, .data = WireBytes().i8(1).i32(id).i8(0)};
}

// What the third text means depends on the type: the speaker's name for a portrait, the label of
// the reply button for a question.
StoryEvent say(int dialogType, const std::string& message, const std::string& nameOrReply = "") {
    return {.type = Event::Dialog,
            .data = WireBytes().text(message).text("11").text(nameOrReply).i8(dialogType)};
}

// The title of each answer is the text on its button.
StoryEvent ask(const std::string& question, const std::vector<StoryEvent>& answers) {
    return {.type = Event::MultiChoice, .below = answers, .data = WireBytes().text(question).text("")};
}

class Stories : public InTheGame {
protected:
    static CNPC* tell(const StoryEvent& story) {
        // Static, so that ids go on rising from 2001 through the tests and no two told stories
        // share an NPC id.
        static int id = 2000;
        CNPC* npc =
            settle({.id = ++id, .story = StoryEvent{Event::Root, "", {story}}.bytes(), .rangeX = 3}, 20, 20);
        world->getCollisionHandler()->setLastNPC(npc);  // as whoever is touched
        events()->triggerEvent(npc);
        return npc;
    }

    // Gives the NPC up to 60 frames of half a second, and stops as soon as it starts to walk. An
    // NPC that stays put all that time is still held by its story.
    static bool wanders(CNPC* npc) {
        constexpr int kHalfAMinute = 60;
        for (int frame = 0; frame < kHalfAMinute && npc->getMover()->isMoveDone(); ++frame) {
            engine::TestDriver::frame(0.5F);
            npc->update();
        }
        return !npc->getMover()->isMoveDone();
    }

    static int playersColumn() { return world->getMyPlayer()->getMover()->getCell().x; }

    // Only begins the change of scene. Callers have to wait until the new scene is there.
    static void fadeTo(engine::Scene* scene) {
        engine::Director::instance()->replaceScene(engine::FadeTransition::create(0.3F, scene));
        engine::TestDriver::frame();
    }

    static inline CWorld* const world = CWorld::instance();
    static TAVGameEventManager* events() { return TAVGameEventManager::instance(); }
};

}  // namespace

TEST_F(Stories, EndCleanlyWhateverHappensInThem) {
    const StoryEvent stories[] = {
        {Event::MultiChoice},
        {Event::Switch, "", {moveTo(2, 2), moveTo(3, 3)}},
        {Event::Group, "", {{Event::Skip}, {Event::Break}, {Event::Rename}}},
        {Event::Rename, "", {{Event::Download}}},
        {Event::Download},
        {Event::Dungeon},
        {Event::Mission},
        moveTo(5, 5),
        fight({}),
        shop(0),
        shop(2),
    };
    for (const StoryEvent& story : stories) {
        SCOPED_TRACE(story.type);
        // A story may have led away from the map, so the game is entered again unless the map is
        // still running.
        if (!runningScene<TAVWorldScene>()) enter();
        // Held by the test, so that the NPC can still be asked to wander after the frames have
        // run.
        const engine::Ref<CNPC> npc = tell(story);
        engine::TestDriver::frames(2);
        EXPECT_FALSE(events()->isEventStarted());
        EXPECT_FALSE(events()->getEventNPC());
        EXPECT_TRUE(wanders(npc));
    }
}

TEST_F(Stories, CanBeginWhenADialogCloses) {
    enter();
    TAVBasicDialogPopupView* dialog = TAVBasicDialogPopupView::create();
    // The new story begins while the old dialog is still closing, and that closing must not end
    // it. The question waits for an answer, so the story has to be still under way afterwards.
    dialog->setOnCloseAction({dialog, [](engine::Node*, void*) {
                                  tell(ask("ready?", {{Event::Skip, "yes"}}));
                              }});
    engine::Director::instance()->runningScene()->addChild(dialog);
    dialog->onClose();
    EXPECT_TRUE(events()->isEventStarted());
}

TEST_F(Stories, GoOnWithEachAnswer) {
    enter();
    tell({Event::Group,
          "",
          {say(QVDialogEvent::NpcSpeaks, "hello"), say(QVDialogEvent::LeftPortrait, "hello, too", "Lily"),
           say(QVDialogEvent::Narration, "They stood there."), say(QVDialogEvent::NpcAsks, "ready?", "yes"),
           ask("left or right?",
               {{Event::Group, "left", {moveTo(5, 5)}}, {Event::Group, "right", {moveTo(7, 7)}}})}});
    // These three dialogs need no answer, so a tap at any spot closes them. The question after
    // them goes on by its button.
    for (const char* message : {"hello", "hello, too", "They stood there."}) {
        Screen::waitFor(message);
        engine::TestDriver::tap(240, 700);  // anywhere
        EXPECT_FALSE(Screen::shows(message));
    }
    Screen::waitFor("ready?");
    Screen::press("yes");
    Screen::waitFor("left or right?");
    // One popup and no more: the earlier dialogs must be gone, not just covered by this one.
    EXPECT_EQ(Screen::all<TAVBasePopupView>().size(), 1);
    Screen::press("right");
    // The jump to the new cell needs a frame to take place. "right" leads to column 7, "left"
    // would have led to 5.
    engine::TestDriver::frame();
    EXPECT_EQ(playersColumn(), 7);
    EXPECT_FALSE(events()->isEventStarted());
    EXPECT_TRUE(Screen::all<TAVBasePopupView>().empty()) << "it would take the next back key";
}

TEST_F(Stories, EndWhenNobodyAnswers) {
    enter();
    CNPC* npc = tell({Event::Group, "", {say(QVDialogEvent::NpcAsks, "ready?", "yes"), moveTo(5, 5)}});
    Screen::waitFor("ready?");
    // The back key refuses the question, which ends the whole story rather than the one dialog:
    // the jump to column 5 behind it must not happen.
    engine::TestDriver::key(engine::kBackKey);
    engine::TestDriver::frames(2);
    EXPECT_FALSE(Screen::shows("ready?"));
    EXPECT_FALSE(events()->isEventStarted());
    EXPECT_NE(playersColumn(), 5);
    EXPECT_TRUE(wanders(npc));
}

TEST_F(Stories, WaitForTheEndOfAFight) {
    for (const bool hasWon : {true, false}) {
        enter();
        tell(fight({moveTo(5, 5), moveTo(7, 7)}));
        EXPECT_TRUE(events()->isWaitingForBattle());
        // Tells the world that the fight has come. EndWhenNoFightComes leaves this call out, and
        // there the story gives up.
        world->battleStarted();
        fadeTo(engine::adopt(new TAVBaseScene));
        Screen::waitUntil([] { return TAVBaseScene::getCurrentBaseScene() != nullptr; }, "the fight");
        // The result has to be set before the map returns, because the story then picks its branch
        // by it: column 5 for a victory, 7 for a defeat.
        TAVBattle::instance()->setBattleEndState(hasWon ? TAVBattle::Won : TAVBattle::Lost);

        fadeTo(engine::adopt(new TAVWorldScene));
        Screen::waitUntil([] { return runningScene<TAVWorldScene>() != nullptr; }, "the map");
        EXPECT_EQ(playersColumn(), hasWon ? 5 : 7);
        EXPECT_FALSE(events()->isEventStarted());
    }
}

TEST_F(Stories, EndWhenNoFightComes) {
    const StoryEvent story = fight({moveTo(5, 5), moveTo(7, 7)});
    enter();
    const auto expectPeace = [](CNPC* npc) {
        EXPECT_FALSE(events()->isEventStarted());
        EXPECT_TRUE(npc->isVisible());
        EXPECT_EQ(world->getCollisionHandler()->getLastNPC(), npc) << "or it would begin again at once";
    };

    // No battle starts here, so after a while the story ends by itself with a message.
    CNPC* npc = tell(story);
    Screen::waitFor("对手已经走远了。");
    expectPeace(npc);

    // In this state the player can't be drawn into a fight, so the story is over as soon as tell()
    // returns, with no waiting.
    world->getMyPlayer()->setNoBattleStatus();
    expectPeace(tell(story));
}

TEST_F(Stories, EndWithTheirNPC) {
    enter();
    // Without this reference the NPC could be destroyed with the world, and its count could not be
    // read below.
    const engine::Ref<CNPC> npc = tell(fight({moveTo(5, 5)}));
    EXPECT_EQ(events()->getEventNPC(), npc);
    world->cleanWorld(true);
    EXPECT_FALSE(events()->isEventStarted());
    // The one reference left is the test's own, so neither the world nor the story still holds the
    // NPC.
    EXPECT_EQ(npc->referenceCount(), 1);
}

TEST_F(Stories, HearOfTheirMission) {
    struct Case {
        int32_t mission;
        int op;
        bool isOver;
    };
    constexpr int32_t kMission = 649;
    // A deletion without a mission number leaves the story waiting, while a completion without one
    // ends it. An acceptance ends it even when it names mission 650 and the story is about 649.
    const Case cases[] = {{0, TAVMsgMission::Delete, false},
                          {kMission, TAVMsgMission::Accept, true},
                          {0, TAVMsgMission::Complete, true},
                          {kMission + 1, TAVMsgMission::Accept, true}};
    enter();
    // The mission event is itself the top of the tree here, not wrapped in a root as tell() would
    // do.
    const StoryEvent story{.type = Event::Mission, .data = WireBytes().i16(kMission)};
    CNPC* npc = settle({.id = 1999, .story = story.bytes()}, 1, 1);
    for (const Case& each : cases) {
        // The first case leaves its story waiting, so it has to be dropped before the same NPC can
        // begin anew.
        events()->resetEventSystem();
        events()->triggerEvent(npc);
        ASSERT_TRUE(events()->isEventStarted());
        events()->notifyMissionRespone(each.mission, each.op);
        EXPECT_EQ(!events()->isEventStarted(), each.isOver) << each.mission << ", " << each.op;
    }
}
