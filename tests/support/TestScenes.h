#pragma once

#include <gtest/gtest.h>

#include <cstdlib>
#include <functional>
#include <string>
#include <vector>

#include "devtools/TestHelper.h"
#include "devtools/navigator/BaseTest.h"
#include "devtools/navigator/QVTestManager.h"
#include "game/net/TAVNetwork.h"
#include "game/view/widget/Toasts.h"
#include "platform/engine/base/Text.h"
#include "platform/engine/control/MenuItem.h"
#include "platform/engine/draw/TextureCache.h"
#include "tests/support/OpenWorld.h"
#include "tests/support/Screen.h"

/// Opens the developers' test scenes as their menu does, with the packed world.
class TestScenes : public testing::Test {
protected:
    TestScenes() {
        engine::TestDriver::start();
        Toasts::startAfresh();
        TAVSetup::setupEngine();
        TAVSetup::setupListeners();
        TAVNetwork::instance()->goOffline();
        openPackedWorld();
        TestHelper::instance();
        engine::Director::instance()->runFirstScene(engine::Scene::create());
    }
    ~TestScenes() override {
        leave();
        closePackedWorld();
    }

    template <class Scene>
    static Scene* open() {
        QVTestManager* manager = QVTestManager::instance();
        const std::string name = Scene::getName();
        manager->addTest(name, [] { return Scene::create(); });
        manager->moveToTestNode(
            manager->getNodesByName(manager->getRootNode(), name.substr(name.rfind('.') + 1)).back());
        engine::TestDriver::frames(2);
        manager->clearAllTest();
        return dynamic_cast<Scene*>(engine::Director::instance()->runningScene());
    }

    /// Leaves the scene for an empty one, and frees the textures that nobody uses any more.
    static void leave() {
        engine::Director::instance()->replaceScene(engine::adopt(new BaseTest));
        engine::TestDriver::frame();
        engine::TextureCache::instance()->dropUnused();
    }

    /// What the menu of a scene offers.
    static std::vector<std::string> tagsOf(const engine::Scene* scene) {
        std::vector<std::string> tags;
        for (engine::MenuItem* item : shown<engine::MenuItem>(scene))
            if (const engine::Text* tag = TestHelper::getSenderData(item)) tags.push_back(tag->string());
        return tags;
    }

    /// Opens the scene and goes through its menu, with a picture of each step.
    template <class Scene>
    static void pressAll() {
        SCOPED_TRACE(Scene::getName());
        Scene* scene = open<Scene>();
        ASSERT_TRUE(scene);
        const std::string picture = std::string("TestScenes ") + Scene::getName();
        Screen::picture(picture);
        for (const std::string& tag : tagsOf(scene)) {
            scene->subTestSelected(tag);
            Screen::picture(picture + " " + tag);
            ASSERT_EQ(engine::Director::instance()->runningScene(), scene) << tag;
        }
        EXPECT_TRUE(TAVNetwork::instance()->isIdle()) << "it asks a server that isn't there";
    }

    /// Calls `pressAll` three times. The first round fills caches. After the third one, there must be as many
    /// objects as after the second.
    static void expectNothingStays(const std::function<void()>& pressAll) {
        const auto objectsAfterwards = [&] {
            srand48(1);  // the same looks each time
            pressAll();
            leave();
            return engine::TestDriver::liveObjects();
        };
        objectsAfterwards();
        const int objects = objectsAfterwards();
        EXPECT_EQ(objectsAfterwards(), objects);
    }
};
