#pragma once

#include <gtest/gtest.h>

#include "game/view/widget/Toasts.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"
#include "tests/PackedWorld.h"

/// An empty scene that runs, for views with the layouts and pictures of the packed world.
class ViewTest : public testing::Test {
protected:
    explicit ViewTest(engine::Window::Kind window = engine::Window::Kind::OffScreen) {
        engine::TestDriver::start(480, 800, window);
        Toasts::startAfresh();
        engine::Files::setPackageRoot(packedWorld() / "package");
        engine::Director::instance()->runFirstScene(scene);
        engine::TestDriver::frame();
    }
    ~ViewTest() override { engine::Files::setPackageRoot("."); }

    const engine::Ref<engine::Scene> scene = engine::Scene::create();
};
