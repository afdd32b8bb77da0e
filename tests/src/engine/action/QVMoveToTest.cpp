/*
 * Checks QVMoveTo step by step on a node in a scene without GL. Frames of chosen length are played
 * and the node's position is compared with values worked out by hand.
 */
#include "engine/action/QVMoveTo.h"

#include <gtest/gtest.h>

#include "platform/engine/base/Ref.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

using engine::TestDriver;

namespace {

class QVMoveToTest : public testing::Test {
protected:
    void SetUp() override {
        TestDriver::start(480, 800, engine::Window::Kind::NoGl);
        auto* scene = new engine::Scene;
        engine::Director::instance()->runFirstScene(scene);
        scene->addChild(m_node);
        // The scene is now held by the Director, so the reference from new is given back.
        scene->release();
        m_node->setPosition(100, 100);
        TestDriver::frame();  // the scene enters
    }

    void expectAt(float x, float y) {
        EXPECT_NEAR(m_node->x(), x, 0.01f);
        EXPECT_NEAR(m_node->y(), y, 0.01f);
    }

    engine::Ref<engine::Node> m_node = engine::Node::create();
};

}  // namespace

TEST_F(QVMoveToTest, FliesFasterAndFasterPastItsTargetUntilItsTimeIsOver) {
    m_node->runAction(QVMoveTo::create(0.2f, {100, 90}, 150, 70));
    // The first frame only starts the action; the node doesn't move yet.
    TestDriver::frame();
    expectAt(100, 100);
    TestDriver::frame(0.1f);
    // The speed grows before the step: 150 + 70 x 0.1 = 157, so 15.7 in 0.1 seconds. The next step
    // has 164 and goes 16.4, far past the target only 10 away.
    expectAt(100, 100 - 15.7f);
    TestDriver::frame(0.1f);
    expectAt(100, 100 - 15.7f - 16.4f);
    EXPECT_EQ(m_node->runningActions(), 0);
}

TEST_F(QVMoveToTest, NeverStandsStillAndAlwaysHasADirection) {
    // The node already stands on the target, and braking would give 150 - 200 = -50. The speed
    // stays at 1 instead and the direction is to the right, hence 0.1 in 0.1 seconds. Clones let
    // both runs start afresh.
    const engine::Ref<QVMoveTo> action = QVMoveTo::create(1, {100, 100}, 150, -2000);
    for (int run = 0; run < 2; ++run) {
        m_node->setPosition(100, 100);
        m_node->runAction(action->clone());
        TestDriver::frame();
        TestDriver::frame(0.1f);
        expectAt(100.1f, 100);
        m_node->stopAllActions();
    }
}
