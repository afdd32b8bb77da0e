/*
 * Checks that nodes stay usable while their own code takes away what keeps them alive, and that
 * they are freed afterwards. The parameterized test lets a view remove its window from within
 * different engine calls, and reads the order of events that StageTest collects. The other tests
 * cover a child that outlives its parent, an action that is the last owner of its view, and nodes
 * freed by static destructors at process exit.
 */
#include <cstdlib>

#include "platform/engine/action/Call.h"
#include "platform/engine/action/FadeActions.h"
#include "platform/engine/action/Repeat.h"
#include "platform/engine/action/Sequence.h"
#include "platform/engine/base/ReleasePool.h"
#include "platform/engine/input/Dispatcher.h"
#include "platform/engine/input/KeyListener.h"
#include "platform/engine/input/TouchListener.h"
#include "tests/platform/engine/tree/StageTest.h"

using namespace engine;
using testing::ElementsAre;

namespace {

/// Which of the engine's calls a view is in when it takes its own window away.
struct Caller {
    const char* name;
    // Hooks removeWindow into one kind of engine call on the view. It does not call it at once;
    // the touch, key or frame that the test sends later does.
    std::function<void(Node* view, std::function<void()> removeWindow)> arrange;
};

// GoogleTest finds this by argument lookup and prints the caller's name in messages instead of the
// bytes of the struct.
void PrintTo(const Caller& caller, std::ostream* out) {
    *out << caller.name;
}

class LifetimeTest : public StageTest, public testing::WithParamInterface<Caller> {};
class NodeLifetimeTest : public StageTest {};

}  // namespace

TEST_P(LifetimeTest, AViewMayRemoveItsOwnWindow) {
    Node* scene = runningStage();
    Node* window = actor("window", scene);
    Actor* view = actor("view", actor("panel", window));
    // Drops the events of building the stage, so that the list below begins with the removal.
    taken();
    GetParam().arrange(view, [=] {
        window->removeFromParent();
        events.push_back(view->name + " lives");  // reads its own field
        events.push_back(view->parent() ? "in its panel" : "alone");
    });
    // The same three stimuli serve all callers. Touch and key reach the listeners, and the frame
    // runs updates, timers and actions; those that find nothing hooked up have no effect on the
    // events.
    TestDriver::touchDown(10, 10);
    TestDriver::key(8);
    // The "gone" events must come after "view lives": removal ends the view's place on stage at
    // once, but its destruction has to wait until the callback has returned.
    TestDriver::frame();
    EXPECT_THAT(taken(), ElementsAre("window exits", "panel exits", "view exits", "view lives",
                                     "in its panel", "window gone", "panel gone", "view gone"));
}

namespace {

const Caller kCallers[] = {
    {"update", [](Node* view, auto remove) { view->schedule("each frame", 0, [=](float) { remove(); }); }},
    {"timer", [](Node* view, auto remove) { view->schedule("timer", 0.001f, [=](float) { remove(); }); }},
    {"action", [](Node* view, auto remove) { view->runAction(Call::create(nullptr, remove)); }},
    {"touch",
     [](Node* view, auto remove) {
         TouchListener* listener = TouchListener::create(true);
         listener->onBegan = [=](Touch*) {
             remove();
             return true;
         };
         Dispatcher::instance()->add(listener, view);
     }},
    {"key",
     [](Node* view, auto remove) {
         KeyListener* listener = KeyListener::create();
         listener->onReleased = [=](int) { remove(); };
         Dispatcher::instance()->add(listener, view);
     }},
};

}  // namespace

// Uses the caller's name as the test's suffix, as in
// From/LifetimeTest.AViewMayRemoveItsOwnWindow/timer. GoogleTest therefore needs the names to be
// unique and made of letters, digits or underscores.
INSTANTIATE_TEST_SUITE_P(From, LifetimeTest, testing::ValuesIn(kCallers),
                         [](const auto& info) { return std::string(info.param.name); });

TEST_F(NodeLifetimeTest, AChildThatLivesOnHasNoParent) {
    const Ref<Node> child = Node::create();
    {
        const Ref<Node> parent = adopt(new Node);
        parent->addChild(child);
    }
    // The parent died with the block above. It must have cleared the child's pointer to it, or the
    // next calls would follow a dangling pointer.
    EXPECT_EQ(child->parent(), nullptr);
    child->removeFromParent();
    EXPECT_EQ(child->scene(), nullptr);
}

TEST_F(NodeLifetimeTest, AViewMayStopTheActionThatAloneKeepsIt) {
    Actor* view = actor("view", nullptr);
    view->runAction(Call::create(view, [] {}));
    // Takes away the pool's reference, which leaves the action as the sole owner of the view.
    TestDriver::drainPool();
    view->stopAllActions();
    // Reads a field after the last owner has let go, so stopping the actions may not destroy the
    // view before the pool is next drained.
    events.push_back(view->name + " lives");
    TestDriver::drainPool();
    EXPECT_THAT(taken(), ElementsAre("view lives", "view gone"));
}

namespace {

/// What a manager that is destroyed with the process still does to its views.
struct Manager {
    Ref<Node> view;
    // Runs during static destruction, when no frame follows. Dropping the nodes must free them on
    // the spot, and any object still counted turns the exit code from 0 to 1. _Exit is used
    // because std::exit may not be called again while the process is exiting.
    ~Manager() {
        if (!view) return;
        view->children().at(0)->stopAllActions();
        view->removeAllChildren();
        view = nullptr;
        if (Object::liveObjects() != 0) std::_Exit(1);  // no frame will end to free them later
    }
};

}  // namespace

TEST_F(NodeLifetimeTest, NodesMayGoWithTheProcess) {
    const auto leaveAtExit = [] {
        // Lets go of the stage left by the fixture, whose objects would otherwise be counted as
        // still alive at exit.
        director->reset();
        // Statics are destroyed in reverse order of construction, so whatever static the engine
        // first constructs after this line is gone before the manager's destructor runs.
        static Manager manager;
        manager.view = adopt(new Node);
        Node* child = Node::create();
        child->scheduleUpdate();
        child->runAction(RepeatForever::create(Sequence::create({FadeOut::create(1), FadeIn::create(1)})));
        Dispatcher::instance()->add(TouchListener::create(true), child);
        manager.view->addChild(child);
        // Releases what the pool holds, so that the manager's view and its child live on through
        // the manager alone.
        ReleasePool::ofMainThread().close();
        std::exit(0);
    };
    // The statement runs in a child process, so std::exit and the static destructors do not end
    // the test program.
    EXPECT_EXIT(leaveAtExit(), testing::ExitedWithCode(0), "");
}
