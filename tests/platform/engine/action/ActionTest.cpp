/*
 * Tests the actions that move, scale, turn and fade nodes over time. The first part runs each kind
 * from the table for one second and compares how the node looks on the way and at the end; kinds
 * that can be reversed are also run back. The second part checks how actions run: leftover time,
 * removal, stopping, restarting and who keeps whom alive. Both rely on the first frame of a new
 * action counting no time, which is why tests spend a frame before they measure.
 */
#include "platform/engine/action/Action.h"

#include "platform/engine/action/Call.h"
#include "platform/engine/action/Delay.h"
#include "platform/engine/action/EaseActions.h"
#include "platform/engine/action/FadeActions.h"
#include "platform/engine/action/InstantActions.h"
#include "platform/engine/action/Invocation.h"
#include "platform/engine/action/MoveActions.h"
#include "platform/engine/action/Repeat.h"
#include "platform/engine/action/ScaleActions.h"
#include "platform/engine/action/Sequence.h"
#include "platform/engine/action/Together.h"
#include "platform/engine/action/TurnActions.h"
#include "platform/engine/base/Log.h"
#include "tests/platform/engine/tree/StageTest.h"

using namespace engine;
using testing::ElementsAre;

// ---- What each kind does to a node

namespace {

// The two texts are what look() gives, so an empty one means that the node looks as it did at the
// start.
struct Kind {
    const char* name;
    std::function<IntervalAction*()> create;  ///< Takes a second.
    const char* afterAQuarter;
    const char* atTheEnd;
    bool leadsBack = false;  ///< Its reverse returns to the start, wherever that was.
};

// GoogleTest finds this by its name and prints the kind's name in messages instead of its raw
// bytes.
void PrintTo(const Kind& kind, std::ostream* out) {
    *out << kind.name;
}

class ActionKindTest : public StageTest, public testing::WithParamInterface<Kind> {
protected:
    void SetUp() override {
        StageTest::SetUp();
        node = actor("node", runningStage());
        // None of these are the usual values of a fresh node, so an action that sets a value and
        // one that adds to it end differently: scaling to 4 and scaling by 2 both give 4 from 2,
        // but not from 1.
        node->setPosition(100, 100);
        node->setScale(2);
        node->setRotation(10);
        node->setOpacity(128);
    }

    /// Runs the action for a second, and says how the node looks after a quarter, or three, and at the end.
    std::pair<std::string, std::string> run(IntervalAction* action, float firstPart) {
        node->runAction(action);
        TestDriver::frame(5);  // however slow, the first frame counts no time
        TestDriver::frame(firstPart);
        const std::string early = look();
        TestDriver::frame(1 - firstPart);
        // The two parts add up to exactly one second, after which the action has to be over and
        // gone from the node.
        EXPECT_EQ(node->runningActions(), 0);
        return {early, look()};
    }

    /// What differs from the start.
    std::string look() const {
        // Each part ends with a space, and the last one is cut off below. Positions are rounded to
        // whole numbers, so 106.25 reads as 106.
        std::string text;
        if (node->position() != Point{100, 100}) text += formatted("at %.0f,%.0f ", node->x(), node->y());
        if (node->scaleX() != 2 || node->scaleY() != 2) {
            text += formatted("scaled %.2f,%.2f ", node->scaleX(), node->scaleY());
        }
        if (node->rotation() != 10) text += formatted("turned %.0f ", node->rotation());
        if (node->opacity() != 128) text += formatted("opacity %d ", node->opacity());
        if (!text.empty()) text.pop_back();
        return text;
    }

    Node* node = nullptr;
};

// Adds nothing, but gives the way back a suite of its own, which can take just the kinds with a
// reverse.
class ActionWayBackTest : public ActionKindTest {};

}  // namespace

TEST_P(ActionKindTest, LeadsTheNodeToItsEnd) {
    const Kind& kind = GetParam();
    EXPECT_THAT(run(kind.create(), 0.25f), testing::Pair(kind.afterAQuarter, kind.atTheEnd));
}

TEST_P(ActionWayBackTest, LeadsBackTheSameWay) {
    const Kind& kind = GetParam();
    const Ref<IntervalAction> action = kind.create();
    // A copy runs forward, so the reverse is made from an action that has not run itself. Three
    // quarters of the way back is the same place as one quarter of the way there, so the same text
    // fits, and the end is the start again.
    run(action->clone(), 0.25f);
    EXPECT_THAT(run(action->reverse(), 0.75f), testing::Pair(kind.afterAQuarter, ""));
}

namespace {

IntervalAction* moveRight() {
    return MoveBy::create(1, {100, 0});
}

IntervalAction* moveRightThenUp() {
    return Sequence::create({MoveBy::create(0.5f, {100, 0}), MoveBy::create(0.5f, {0, 100})});
}

const Kind kKinds[] = {
    {"MoveTo",
     [] {
         return MoveTo::create(1, {200, 300});
     },
     "at 125,150", "at 200,300"},
    {"MoveBy", moveRight, "at 125,100", "at 200,100", true},
    {"JumpBy",
     [] {
         return JumpBy::create(1, {100, 0}, 40, 1);
     },
     "at 125,130", "at 200,100", true},
    {"BezierBy",
     [] {
         // At a quarter the curve weighs its points 0.42, 0.14 and 0.02, which gives 15.6 to the
         // right and 56.25 up.
         return BezierBy::create(1, {{0, 100}, {100, 100}, {100, 0}});
     },
     "at 116,156", "at 200,100", true},
    {"ScaleTo", [] { return ScaleTo::create(1, 4, 1); }, "scaled 2.50,1.75", "scaled 4.00,1.00"},
    {"ScaleBy", [] { return ScaleBy::create(1, 2); }, "scaled 2.50,2.50", "scaled 4.00,4.00", true},
    {"RotateBy", [] { return RotateBy::create(1, 1080); }, "turned 280", "turned 1090", true},
    {"FlipCard", [] { return FlipCard::create(1, 270, 90); }, "scaled 0.77,2.00", ""},
    {"FadeTo", [] { return FadeTo::create(1, 0); }, "opacity 96", "opacity 0"},
    {"FadeIn", [] { return FadeIn::create(1); }, "opacity 64", "opacity 255"},
    {"FadeOut", [] { return FadeOut::create(1); }, "opacity 191", "opacity 0"},
    {"EaseIn", [] { return EaseIn::create(moveRight(), 0.5f); }, "at 150,100", "at 200,100", true},
    {"EaseInOut", [] { return EaseInOut::create(moveRight(), 3); }, "at 106,100", "at 200,100", true},
    {"SineOut", [] { return SineOut::create(moveRight()); }, "at 138,100", "at 200,100", true},
    {"SineInOut", [] { return SineInOut::create(moveRight()); }, "at 115,100", "at 200,100", true},
    {"Sequence", moveRightThenUp, "at 150,100", "at 200,200", true},
    {"EasedSequence", [] { return EaseIn::create(moveRightThenUp(), 0.25f); }, "at 200,141", "at 200,200",
     true},
    {"Together",
     [] {
         // Both moves add up, 25 each after a quarter. The null is skipped, and the turn is over
         // at half time while the rest goes on.
         return Together::create({moveRight(), nullptr, RotateBy::create(0.5f, 90), moveRight()});
     },
     "at 150,100 turned 55", "at 300,100 turned 100"},
    {"Repeat",
     [] {
         // Eight rounds of an eighth of a second fill the second. After a quarter two are done,
         // which is 20 to the right.
         return Repeat::create(MoveBy::create(0.125f, {10, 0}), 8);
     },
     "at 120,100", "at 180,100", true},
};

std::vector<Kind> kindsThatLeadBack() {
    std::vector<Kind> kinds;
    std::copy_if(std::begin(kKinds), std::end(kKinds), std::back_inserter(kinds),
                 [](const Kind& kind) { return kind.leadsBack; });
    return kinds;
}

// GoogleTest accepts letters and digits in such names, so the names in the table must do without
// spaces, and no two may be alike.
const auto kNameOfKind = [](const auto& info) { return std::string(info.param.name); };

}  // namespace

INSTANTIATE_TEST_SUITE_P(Each, ActionKindTest, testing::ValuesIn(kKinds), kNameOfKind);
INSTANTIATE_TEST_SUITE_P(Each, ActionWayBackTest, testing::ValuesIn(kindsThatLeadBack()), kNameOfKind);

// ---- How actions run

namespace {

class ActionTest : public StageTest {
protected:
    void SetUp() override {
        StageTest::SetUp();
        scene = runningStage();
        node = actor("node", scene);
        // Throws away the events from setting up the stage, so that a test sees its own.
        taken();
    }

    // An instant step that writes down its event. The text is copied into the call, which runs
    // long after this returns.
    static Call* note(const std::string& event) {
        return Call::create(nullptr, [event] { events.push_back(event); });
    }

    Stage* scene = nullptr;
    Actor* node = nullptr;
};

}  // namespace

TEST_F(ActionTest, ASequencePassesOnWhatAStepLeavesOver) {
    node->runAction(Sequence::create({note("start"), Delay::create(0.1f), note("middle"),
                                      MoveTo::create(0.4f, {100, 0}), note("end"), note("very end")}));
    TestDriver::frame();
    EXPECT_THAT(taken(), ElementsAre("start"));
    // Of the 0.3 seconds the delay uses 0.1 and the move gets the other 0.2, half of its time, so
    // the node is at 50.
    TestDriver::frame(0.3f);
    EXPECT_THAT(taken(), ElementsAre("middle"));
    EXPECT_FLOAT_EQ(node->x(), 50);
    TestDriver::frame(0.3f);
    EXPECT_THAT(taken(), ElementsAre("end", "very end"));
}

TEST_F(ActionTest, ASequenceThatRemovesItsNodeStillTellsSo) {
    node->runAction(Sequence::create(
        {RemoveSelf::create(), Hide::create(), note("removed"), Delay::create(0.1f), note("never")}));
    // Steps that take no time still run in the frame of the removal, and the node lives until they
    // have. The delay needs a later frame, which never comes for a node that is gone, so even two
    // frames of five seconds do not reach the last note.
    TestDriver::frames(2, 5);
    EXPECT_THAT(taken(), ElementsAre("node exits", "removed", "node gone"));
}

TEST_F(ActionTest, RemovingTwiceAtOnceIsHarmless) {
    // The second removal finds the node already off the stage, so it exits once and goes once.
    node->runAction(Together::create({RemoveSelf::create(), RemoveSelf::create(), note("removed")}));
    TestDriver::frame();
    EXPECT_THAT(taken(), ElementsAre("node exits", "removed", "node gone"));
}

TEST_F(ActionTest, IsOverInTheUpdatesOfItsLastFrame) {
    const Ref<Action> action = node->runAction(MoveTo::create(0.3f, {1, 1}));
    EXPECT_EQ(node->runningActions(), 1);
    EXPECT_EQ(action->target(), node);
    int frames = 0;
    bool isOver = false;
    // Looks from inside the node's own update, since the action should already be over there and
    // not just in the next frame.
    node->updating = [&](float) { isOver = node->runningActions() == 0; };
    node->scheduleUpdate();
    for (; !isOver && frames < 100; ++frames) TestDriver::frame();
    // 0.3 seconds are 18 frames at 60 a second. The leeway covers the first frame, which counts no
    // time, and rounding.
    EXPECT_NEAR(frames, 18, 2);
    EXPECT_EQ(action->target(), nullptr);
}

TEST_F(ActionTest, RunsHiddenAndWaitsOffStage) {
    // Keeps the node alive while it is off the stage.
    const Ref<Node> page = node;
    page->setVisible(false);
    page->runAction(MoveTo::create(1, {100, 0}));
    TestDriver::frame();
    TestDriver::frame(0.5f);
    EXPECT_EQ(page->x(), 50);

    // Without cleanup the action stays with the node but stands still. Back on the stage it goes
    // on from 50, and a quarter of a second later it is at 75.
    page->removeFromParent(false);
    TestDriver::frame(0.5f);
    EXPECT_EQ(page->x(), 50);

    scene->addChild(page);
    TestDriver::frame(0.25f);
    EXPECT_EQ(page->x(), 75);

    page->removeFromParent();
    scene->addChild(page);
    EXPECT_EQ(page->runningActions(), 0) << "removed with cleanup";
}

TEST_F(ActionTest, StopsWhereItIs) {
    const Ref<Action> move = node->runAction(MoveBy::create(1, {100, 0}));
    const Ref<Action> turn = node->runAction(RotateBy::create(1, 100));
    TestDriver::frame();
    TestDriver::frame(0.5f);
    node->stopAction(move);
    TestDriver::frame(0.25f);
    // The move was stopped at half time and leaves the node there, without jumping to its end or
    // its start, while the turn has run for 0.75 seconds.
    EXPECT_EQ(node->x(), 50);
    EXPECT_EQ(node->rotation(), 75);
    node->stopAction(turn);
    EXPECT_EQ(node->runningActions(), 0);
    EXPECT_EQ(turn->target(), nullptr);
    // Only the test's own reference is left, so neither the node nor whatever ran the action still
    // holds it.
    EXPECT_EQ(turn->referenceCount(), 1);
}

TEST_F(ActionTest, MayStartItselfAnew) {
    int rounds = 0;
    const Ref<Sequence> round = Sequence::create({
        MoveBy::create(0.5f, {10, 0}),
        Call::create(nullptr,
                     [&] {
                         // The lambda refers to the variable that is still being set here, which
                         // works because it runs later. Holding it by reference also keeps the
                         // sequence from owning itself. A restart in the middle drops the rest of
                         // the old round, so Hide is reached only in the third, which starts no
                         // other.
                         if (++rounds < 3) node->runAction(round);
                     }),
        Hide::create(),
    });
    node->runAction(round);
    for (int i = 0; i < 3; ++i) {
        EXPECT_TRUE(node->isVisible());
        TestDriver::frame();
        TestDriver::frame(0.5f);
    }
    EXPECT_FALSE(node->isVisible());
    // Three rounds of 10 each, as every restart moves on from where the node is.
    EXPECT_EQ(node->x(), 30);
    EXPECT_EQ(rounds, 3);
}

TEST_F(ActionTest, RepeatsForeverWithoutBlockingTheFrame) {
    // An action that takes no time would never use up a frame, so it runs once in each: two
    // frames, two notes.
    node->runAction(RepeatForever::create(note("round")));
    node->runAction(
        RepeatForever::create(Sequence::create({MoveBy::create(0.5f, {10, 0}), PlaceAt::create({0, 0})})));
    TestDriver::frame();
    TestDriver::frame(10.25f);
    EXPECT_THAT(taken(), ElementsAre("round", "round"));
    // 10.25 seconds are 20 whole rounds of half a second and half of another. Each round ends back
    // at 0, so the node stands at 5.
    EXPECT_NEAR(node->x(), 5, 0.01);
}

TEST_F(ActionTest, ACallKeepsItsTargetAndAnInvocationDoesNot) {
    const Ref<Actor> target = adopt(new Actor("target"));
    {
        const Ref<Call> call = Call::create(target, [] { events.push_back("called"); });
        // One reference is the test's and one the call's, so a call can safely outlive the other
        // owners of its target.
        EXPECT_EQ(target->referenceCount(), 2);
        call->execute();
    }
    const Ref<Invocation> invocation =
        Invocation::create(node, [](Object* sender) { events.push_back(sender ? "invoked" : "nobody"); });
    invocation->invoke(target);
    node->removeFromParent();
    TestDriver::frame();
    // The node that the invocation belongs to is gone by now. The second invoke finds that out and
    // does nothing, so neither "invoked" nor "nobody" is noted again.
    invocation->invoke(target);
    EXPECT_THAT(taken(), ElementsAre("called", "invoked", "node exits", "node gone"));
}
