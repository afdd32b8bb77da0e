/*
 * Follows three texts from the queue in SpeakerMgr to the banner of the base scene. The queue
 * outlives the scenes, so a text that hasn't started yet is shown by the next scene's banner.
 */
#include "game/view/PanelSpeaker.h"

#include <gtest/gtest.h>

#include "game/view/scene/TAVBaseScene.h"
#include "game/world/chat/SpeakerMgr.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "tests/PackedWorld.h"

using engine::TestDriver;

TEST(PanelSpeaker, RunsTheTextsOfAllScenesOneAfterTheOther) {
    TestDriver::start();
    engine::Files::setPackageRoot(packedWorld() / "package");
    const std::deque<std::string>& waiting = SpeakerMgr::instance()->contentList;
    const auto openScene = [] {
        const auto scene = engine::adopt(new TAVBaseScene);
        engine::Director::instance()->replaceScene(scene);
        TestDriver::frames(2);
        // Relies on the banner being the scene's first child; otherwise the cast gives null.
        return dynamic_cast<PanelSpeaker*>(scene->children().begin()->get());
    };
    const PanelSpeaker* banner = openScene();
    ASSERT_TRUE(banner);
    EXPECT_FALSE(banner->isVisible());

    SpeakerMgr::instance()->addSpeakerContent("1");
    SpeakerMgr::instance()->addSpeakerContent("2");
    TAVBaseScene::getCurrentBaseScene()->showSpeakerView();
    // The second call comes while the first text runs and must not take another from the queue.
    TAVBaseScene::getCurrentBaseScene()->showSpeakerView();
    EXPECT_TRUE(banner->isVisible());
    EXPECT_EQ(waiting.size(), 1) << "the second text waits for the end of the first";

    // 260 frames let one text end and the next begin, but not end as well.
    constexpr int kFramesAcross = 480 / 2 + 20;
    TestDriver::frames(kFramesAcross);
    EXPECT_TRUE(banner->isVisible());
    EXPECT_TRUE(waiting.empty());

    SpeakerMgr::instance()->addSpeakerContent("3");
    // Nobody calls showSpeakerView here: the new scene starts the waiting text by itself.
    banner = openScene();
    EXPECT_TRUE(banner->isVisible()) << "what still waits isn't lost";
    EXPECT_TRUE(waiting.empty());
    TestDriver::frames(kFramesAcross);
    EXPECT_FALSE(banner->isVisible());
    engine::Files::setPackageRoot(".");
}
