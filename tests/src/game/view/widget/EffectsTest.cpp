/*
 * Steps time by hand, frame by frame, to check when the level-up banner comes and goes, and that
 * an arrow swings about the place where it began. Each test needs a running scene first, since
 * effects are judged by what the scene holds after so many frames.
 */
#include "game/view/widget/Effects.h"

#include <gmock/gmock.h>

#include "platform/engine/action/Action.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"
#include "tests/PackedWorld.h"

using engine::TestDriver;

namespace {

// Adding 0.5 rounds to the nearest whole frame: 0.15 s gives 15 frames of 0.01 s, even if the
// float product lands just under 15.
void pass(float seconds) {
    TestDriver::frames(static_cast<int>(seconds * 100 + 0.5f), 0.01f);
}

/// Two nodes: the ground of the banner and its title.
bool isShown(engine::Scene* scene) {
    return scene->children().count() == 2 && scene->children().at(1)->scale() > 0;
}

}  // namespace

TEST(Effects, GiveAPetsNewLevelTimeAfterThePlayers) {
    TestDriver::start(480, 800, engine::Window::Kind::NoGl);
    engine::Files::setPackageRoot(packedWorld() / "package");
    for (const auto& [isPet, delay] : {std::pair(false, 0.15f), std::pair(true, 1.5f)}) {
        const engine::Ref<engine::Scene> scene = engine::Scene::create();
        TestDriver::start(480, 800, engine::Window::Kind::NoGl);
        engine::Director::instance()->runFirstScene(scene);
        TestDriver::frame();
        const bool longDelay = isPet;
        Effects::showLevelup(isPet, longDelay);
        // For the player this looks at 0.1 s, 0.25 s and 1.75 s; for the pet at 1.45 s, 1.6 s and
        // 3.1 s.
        pass(delay - 0.05f);
        EXPECT_FALSE(isShown(scene));
        pass(0.15f);
        EXPECT_TRUE(isShown(scene));
        pass(1.5f);
        EXPECT_TRUE(scene->children().isEmpty());
    }
    engine::Files::setPackageRoot(".");
}

TEST(Effects, PointFromWhereTheArrowStoodAtFirst) {
    TestDriver::start(480, 800, engine::Window::Kind::NoGl);
    engine::Scene* scene = engine::Scene::create();
    engine::Node* arrow = engine::Node::create();
    arrow->setPosition(100, 50);
    scene->addChild(arrow);
    engine::Director::instance()->runFirstScene(scene);
    TestDriver::frame();

    const engine::Ref<engine::Action> moving = Effects::createArrowMoveAction(arrow, 10, 0);
    pass(0.4f);
    EXPECT_NEAR(arrow->x(), 105, 0.5f);
    // Moved away in mid-swing, the arrow must come back to 100, so the action has to work from the
    // start it remembered and not from the current place.
    arrow->setPosition(300, 50);
    pass(0.45f);
    EXPECT_NEAR(arrow->x(), 100, 1.5f);
    // The test never ran the action itself: createArrowMoveAction() did, and the returned
    // reference serves to stop it.
    arrow->stopAction(moving);
    EXPECT_EQ(arrow->runningActions(), 0);
}
