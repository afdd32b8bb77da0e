/*
 * Feeds touches, keys and typed text to the dispatcher and checks who hears of them, in which
 * order and until when. Listeners on the nodes of a small scene add words to one shared record,
 * which a test compares as a whole and empties by reading it, so an extra call shows as well as a
 * missing one.
 */
#include "platform/engine/input/Dispatcher.h"

#include "platform/engine/input/TextInput.h"
#include "tests/platform/engine/input/InputTest.h"

using namespace engine;

namespace {

class DispatcherTest : public InputTest {};

}  // namespace

// Drawing goes scene, under-back (z -1), back, child, front, raised (z 1); asking runs the other
// way. Two listeners on one node are asked in the order they were added. Nobody claims, so the
// question gets down to the scene.
TEST_F(DispatcherTest, AsksAgainstTheDrawingOrder) {
    Node* back = node(m_scene);
    Node* raised = node(m_scene, 1);
    Node* front = node(m_scene);
    listen(m_scene, "scene", Ignores);
    listen(node(back, -1), "under-back", Ignores);
    listen(back, "back", Ignores);
    listen(node(back), "child", Ignores);
    listen(raised, "raised", Ignores);
    listen(front, "front-first", Ignores);
    listen(front, "front-second", Ignores);
    TestDriver::tap(5, 5);
    EXPECT_EQ(heard(), "raised front-first front-second child back under-back scene");
}

// The swallowing claim ends the questions even for a second listener on the same node. Moves and
// the end go to the two claimants, in the order in which they claimed.
TEST_F(DispatcherTest, TellsOnlyWhoClaimedAndStopsAtASwallowingClaim) {
    listen(node(m_scene), "behind", Claims);
    Node* middle = node(m_scene);
    listen(middle, "swallows", Swallows);
    listen(middle, "same-node", Claims);
    listen(node(m_scene), "ignores", Ignores);
    listen(node(m_scene), "claims", Claims);

    TestDriver::touchDown(10, 10);
    TestDriver::touchMove(20, 10);
    TestDriver::touchUp(20, 10);
    TestDriver::frame();
    EXPECT_EQ(heard(), "claims ignores swallows claims:moved swallows:moved claims:ended swallows:ended");

    TestDriver::touchDown(10, 10);
    TestDriver::touchCancel();
    TestDriver::touchMove(20, 10);
    TestDriver::frame();
    EXPECT_EQ(heard(), "claims ignores swallows claims:cancelled swallows:cancelled");
}

TEST_F(DispatcherTest, GivesOneObjectPerFingerWithItsPlaces) {
    std::vector<Ref<Touch>> touches;
    TouchListener* listener = TouchListener::create(false);
    listener->onBegan = [&](Touch* touch) {
        touches.push_back(touch);
        return true;
    };
    listener->onMoved = [&](Touch* touch) { touches.push_back(touch); };
    Dispatcher::instance()->add(listener, m_scene);

    TestDriver::touchDown(10, 700, 1);
    TestDriver::touchDown(50, 50, 2);
    TestDriver::touchMove(13, 704, 1);
    TestDriver::frame();
    ASSERT_EQ(touches.size(), 3u);
    EXPECT_EQ(touches[0], touches[2]);
    EXPECT_NE(touches[0], touches[1]);
    EXPECT_EQ(touches[0]->startLocation(), (Point{10, 700}));
    EXPECT_EQ(touches[0]->delta(), (Point{3, 4}));
    // The view counts from the top and is 800 high: 800 - 704 = 96.
    EXPECT_EQ(touches[0]->viewLocation(), (Point{13, 96}));
}

// The strip leaves the stage while it is being asked. Its answer still counts: true swallows the
// touch, false passes it on to the map. Either way the strip is not told of the end.
TEST_F(DispatcherTest, ForgetsWhoLeavesButKeepsItsAnswer) {
    listen(m_scene, "map", Claims);
    for (const bool answer : {true, false}) {
        const Ref<Node> strip = node(m_scene);
        TouchListener* listener = listen(strip, "strip", Swallows);
        listener->onBegan = [&, answer](Touch*) {
            hear("strip");
            strip->removeFromParent();
            return answer;
        };
        TestDriver::tap(10, 10);
        EXPECT_EQ(heard(), answer ? "strip" : "strip map map:ended");
    }
}

TEST_F(DispatcherTest, SilencesAListenerThatIsRemovedDuringATouch) {
    const Ref<Node> page = node(m_scene);
    const Ref<TouchListener> removed = listen(page, "removed", Claims);
    listen(page, "stays", Claims);
    TestDriver::touchDown(10, 10);
    TestDriver::frame();
    Dispatcher::instance()->remove(removed);
    TestDriver::touchMove(20, 10);
    TestDriver::touchDown(10, 10, 1);
    TestDriver::frame();
    EXPECT_EQ(heard(), "removed stays stays:moved stays");

    // Leaving the stage gives up the claims on both fingers, and coming back does not restore
    // them.
    page->removeFromParent();
    m_scene->addChild(page);
    TestDriver::touchUp(20, 10);
    TestDriver::touchUp(20, 10, 1);
    TestDriver::frame();
    EXPECT_EQ(heard(), "") << "it left the stage during both touches";
    TestDriver::tap(10, 10);
    EXPECT_EQ(heard(), "stays stays:ended") << "and listens again since it came back";
}

// The popup is asked first. It hides the node that is next and adds another at z -1, whose turn
// would also still come. Neither is asked: a listener must be there at the start and still visible
// at its turn.
TEST_F(DispatcherTest, FixesWhomToAskWhenTheTouchBegins) {
    Node* shown = node(m_scene);
    listen(shown, "hidden-meanwhile", Claims);
    Node* popup = node(m_scene);
    listen(popup, "popup", Claims)->onBegan = [&](Touch*) {
        shown->setVisible(false);
        listen(node(m_scene, -1), "new", Claims);
        return false;
    };
    TestDriver::tap(10, 10);
    EXPECT_EQ(heard(), "");
}

// Hiding an ancestor is enough, though the inner node itself stays visible.
TEST_F(DispatcherTest, AsksNobodyHidden) {
    Node* window = node(m_scene);
    Node* inside = node(window);
    listen(inside, "touch", Claims);
    listenForKeys(inside, "key");
    window->setVisible(false);
    TestDriver::tap(10, 10);
    TestDriver::key(kBackKey);
    TestDriver::frame();
    EXPECT_EQ(heard(), "");
}

TEST_F(DispatcherTest, CancelsTouchesBeforeTheSceneChanges) {
    listen(m_scene, "old", Claims);
    TestDriver::touchDown(10, 10);
    TestDriver::frame();
    const Ref<Scene> next = Scene::create();
    listen(next, "new", Claims);
    Director::instance()->replaceScene(next);
    TestDriver::frame();
    TestDriver::touchUp(10, 10);
    TestDriver::frame();
    EXPECT_EQ(heard(), "old old:cancelled");
}

TEST_F(DispatcherTest, ATouchThatSendsTheApplicationAwayIsCancelled) {
    // The cancelling comes before the claim is known. The listener claims all the same, so it has
    // to hear of the cancellation.
    listen(m_scene, "opens", Claims)->onBegan = [](Touch*) {
        Dispatcher::instance()->cancelAllTouches();
        return true;
    };
    TestDriver::tap(10, 10);
    EXPECT_EQ(heard(), "opens:cancelled");
}

// ---- Layers

namespace {

struct ClaimingLayer : Layer {
    bool onTouchBegan(Touch*) override { return true; }
};

}  // namespace

// The button writes at the release and the map at the start of the touch, so the map comes first
// although it lies behind.
TEST_F(DispatcherTest, ALayerThatDoesNotAnswerChangesNothing) {
    control(m_scene, "button");
    listen(m_scene, "map", Ignores);
    Layer* plain = Layer::create();
    plain->setTouchEnabled(true);
    m_scene->addChild(plain);
    TestDriver::tap(240, 400);
    EXPECT_EQ(heard(), "map button");
}

TEST_F(DispatcherTest, ALayerThatClaimsAlsoSwallowsUnlessToldNotTo) {
    listen(m_scene, "map", Ignores);
    const Ref<ClaimingLayer> layer = adopt(new ClaimingLayer);
    m_scene->addChild(layer);
    // The steps change one layer in turn, so their order matters. An empty record means that the
    // layer swallowed the tap before the map was asked.
    const struct {
        const char* what;
        std::function<void()> change;
        const char* heard;
    } steps[] = {
        {"off at first", [] {}, "map"},
        {"on", [&] { layer->setTouchEnabled(true); }, ""},
        {"passes on", [&] { layer->setTouchSwallows(false); }, "map"},
        {"swallows again", [&] { layer->setTouchSwallows(true); }, ""},
        {"off", [&] { layer->setTouchEnabled(false); }, "map"},
    };
    for (const auto& step : steps) {
        step.change();
        TestDriver::tap(10, 10);
        EXPECT_EQ(heard(), step.heard) << step.what;
    }
}

// ---- Keys and typing

TEST_F(DispatcherTest, OneKeyReachesEveryListenerThatWasThere) {
    listenForKeys(m_scene, "scene");
    const Ref<Node> lower = node(m_scene), upper = node(m_scene);
    listenForKeys(lower, "lower");
    // Removing itself does not keep the key from the others, and late, added during the key, waits
    // for the next one.
    listenForKeys(upper, "upper")->onReleased = [&](int code) {
        hear("upper:" + std::to_string(code));
        upper->removeFromParent();
        listenForKeys(m_scene, "late");
    };
    TestDriver::key(kBackKey);
    TestDriver::frame();
    EXPECT_EQ(heard(), "upper:8 lower:8 scene:8");
    TestDriver::key(9);
    TestDriver::frame();
    EXPECT_EQ(heard(), "lower:9 scene:9 late:9");
}

namespace {

// Marks its end with a full stop, so that an end told twice would show. Erasing needs text to be
// there.
struct TypedText : Object, TextInput {
    void typed(const std::string& more) override { text += more; }
    void erased() override { text.pop_back(); }
    bool isWithin(const Point& world) const override { return world.x < 100; }
    void inputEnded() override { text += "."; }
    std::string text;
};

}  // namespace

TEST_F(DispatcherTest, KeysBelongToTheInputInUseUntilItEnds) {
    Dispatcher* dispatcher = Dispatcher::instance();
    listenForKeys(m_scene, "key");
    TypedText input, other;
    const struct {
        const char* end;
        std::function<void()> action;
    } ends[] = {
        {"Escape", [] { TestDriver::key(kBackKey); }},
        {"Enter", [&] { dispatcher->queueEnter(); }},
        {"a touch elsewhere", [] { TestDriver::touchDown(200, 10); }},
        {"another input", [&] { dispatcher->focus(&other); }},
    };
    for (const auto& end : ends) {
        input.text.clear();
        dispatcher->focus(&input);
        // A backspace turns ab into a, and c makes it ac. The key b goes neither to the input nor
        // to the key listener, and the touch at x 20 is within the input, so it stays in use.
        dispatcher->queueText("ab");
        TestDriver::key('b');
        dispatcher->queueBackspace();
        TestDriver::touchDown(20, 10);
        dispatcher->queueText("c");
        TestDriver::frame();
        EXPECT_EQ(input.text, "ac") << end.end;
        end.action();
        TestDriver::frame();
        EXPECT_EQ(input.text, "ac.") << end.end;
    }
    EXPECT_EQ(dispatcher->focused(), &other);
    dispatcher->focus(nullptr);
    // Even the Escape that ended the input was kept from the key listener.
    EXPECT_EQ(heard(), "");
    TestDriver::key(kBackKey);
    TestDriver::frame();
    EXPECT_EQ(heard(), "key:8");
}
