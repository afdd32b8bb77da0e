/*
 * Opens a popup with three characters whose stories are played as animations when tapped. While
 * one plays, further taps start nothing and the popup can't be closed; afterwards it can, and also
 * when an animation can't be read.
 */
#include "game/view/mission/TAVMissionAniPopupView.h"

#include <gmock/gmock.h>

#include "game/view/widget/PlayedOnce.h"
#include "tests/support/Press.h"
#include "tests/support/ShownTexts.h"
#include "tests/support/SpriteFiles.h"
#include "tests/support/ViewTest.h"

using engine::TestDriver;
using testing::Contains;

namespace {

class StoryPages : public ViewTest {
protected:
    StoryPages() {
        constexpr int kTicks = 60;
        files.writeFragmentFile(1, engine::Color4(255, 0, 0));
        // Only 215 gets a sprite. The other two have none, which gives the second test an entry
        // that can't be read.
        files.writeSprite("sp_215", {1}, {frameOf({{}})}, {animationOf(0, {0}, kTicks)});
        popup->updatePlayerList({215, 216, 217});
        scene->addChild(popup);
        TestDriver::frame();
    }

    size_t playing() const { return shown<PlayedOnce>(scene).size(); }
    void close() const {
        popup->onClose();
        // Gives the popup a frame to leave the scene, if it is going to.
        TestDriver::frame();
    }

    const SpriteFiles files;
    const engine::Ref<TAVMissionAniPopupView> popup = TAVMissionAniPopupView::create();
};

}  // namespace

TEST_F(StoryPages, PlayOneAtATimeAndHoldThePopupOpen) {
    EXPECT_THAT(shownTexts(scene), Contains("穗安爷爷"));
    EXPECT_TRUE(pressWhatSays("噩梦"));
    EXPECT_TRUE(pressWhatSays("噩梦"));
    EXPECT_EQ(playing(), 1u);
    close();
    EXPECT_NE(popup->parent(), nullptr);

    // Far longer than the animation of 60 ticks lasts.
    TestDriver::frames(300);
    EXPECT_EQ(playing(), 0u);
    close();
    EXPECT_EQ(popup->parent(), nullptr);
}

TEST_F(StoryPages, LetThePlayerGoWhenOneCantBeRead) {
    EXPECT_TRUE(pressWhatSays("穗安爷爷"));
    TestDriver::frames(2);
    close();
    EXPECT_EQ(popup->parent(), nullptr);
}
