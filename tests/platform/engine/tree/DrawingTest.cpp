/*
 * Counts how often nodes are drawn, in a window with pixels and in one without GL. Drawn adds one
 * to its count per call to draw and then runs an optional callback, so that a test can alter the
 * tree in the middle of a frame. The tests build a scene, hand it to the Director, run frames and
 * compare the counts.
 */
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/tree/ColorLayer.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"
#include "tests/platform/engine/draw/FrameTest.h"

using namespace engine;

namespace {

/// Counts its drawings and does something to the tree in each.
class Drawn : public Node {
public:
    static Drawn* create(std::function<void()> meanwhile = {}) {
        auto* node = createWithInit<Drawn>();
        node->m_meanwhile = std::move(meanwhile);
        return node;
    }
    void draw() override {
        ++times;
        if (m_meanwhile) m_meanwhile();
    }

    int times = 0;

private:
    std::function<void()> m_meanwhile;
};

class DrawingTest : public FrameTest, public testing::WithParamInterface<Window::Kind> {};

}  // namespace

INSTANTIATE_TEST_SUITE_P(, DrawingTest, testing::Values(Window::Kind::OffScreen, Window::Kind::NoGl));

TEST_P(DrawingTest, EveryVisibleNodeIsDrawnOnceAFrame) {
    TestDriver::start(480, 800, GetParam());
    Scene* scene = Scene::create();
    Drawn* shown = Drawn::create();
    Drawn* farAway = Drawn::create();
    // Far outside the 480 by 800 window, yet it is expected to be drawn like the others: being out
    // of sight does not spare a node its draw call.
    farAway->setPosition(-5000, 5000);
    Drawn* behind = Drawn::create();
    Drawn* hidden = Drawn::create();
    hidden->setVisible(false);
    // Visible itself, so its count of 0 shows that a hidden parent keeps its whole branch from
    // being drawn.
    Drawn* inHidden = Drawn::create();
    hidden->addChild(inHidden);
    shown->addChild(behind, -1);
    for (Node* node : {shown, farAway, hidden}) scene->addChild(node);
    Director::instance()->runFirstScene(scene);
    TestDriver::frames(5);
    for (const Drawn* node : {shown, farAway, behind}) EXPECT_EQ(node->times, 5);
    for (const Drawn* node : {hidden, inHidden}) EXPECT_EQ(node->times, 0);
}

TEST_P(DrawingTest, TheTreeMayChangeWhileItIsDrawn) {
    TestDriver::start(480, 800, GetParam());
    const Ref<Scene> scene = Scene::create();
    // The references keep both nodes alive while they have no parent: this one until the changer
    // adds it, the victim after the changer has removed it.
    const Ref<Drawn> later = Drawn::create();
    const Ref<Drawn> victim = Drawn::create();
    Drawn* last = Drawn::create();
    // Declared before the lambda because the lambda captures it by reference; by the time it runs,
    // the pointer is set.
    Drawn* changer = nullptr;
    changer = Drawn::create([&] {
        victim->removeFromParent();
        if (!later->parent()) scene->addChild(later);
        last->setZOrder(-1);
        changer->removeFromParent();
    });
    scene->addChild(changer);
    scene->addChild(victim);
    scene->addChild(last);
    Director::instance()->runFirstScene(scene);
    TestDriver::frame();
    // The victim comes after the changer in the same order, so it is removed before its turn and
    // must be skipped in the frame that is already under way.
    EXPECT_EQ(victim->times, 0);
    EXPECT_EQ(last->times, 1) << "neither lost nor drawn twice by changing its place";
    TestDriver::frame();
    EXPECT_EQ(last->times, 2);
    // Two frames have run, but the node was added during the first one, which did not draw it any
    // more.
    EXPECT_EQ(later->times, 1);
}
