/*
 * Works the settings window through its buttons and compares three things: which switches are lit,
 * what the managers for music and names hold, and what has been written to the profile's file. The
 * managers and the profile are singletons, so the fixture puts them in a known state around each
 * test. A change works at once but reaches the file later, when the window closes or a logout is
 * confirmed.
 */
#include <gmock/gmock.h>

#include "engine/resource/QVFileUtil.h"
#include "game/data/config/CUserProfile.h"
#include "game/view/popup/ClosePopMgr.h"
#include "game/view/setting/TAVSettingPopupView.h"
#include "game/world/ShowPlayerNameMgr.h"
#include "game/world/sound/TAVMusicMgr.h"
#include "platform/engine/control/Slider.h"
#include "platform/engine/input/KeyListener.h"
#include "tests/support/Press.h"
#include "tests/support/ViewTest.h"

using engine::Button;
using engine::TestDriver;

namespace {

class Settings : public ViewTest {
protected:
    Settings() {
        // With the last time at 0, a popup closed in an earlier test can't influence the back key
        // in this one.
        ClosePopMgr::instance()->lastTime = 0;
        CUserProfile::instance()->parseContent("");
        ShowPlayerNameMgr::ingstance()->setNamesNode(names);
    }
    ~Settings() override {
        // The manager outlives the fixture, and the node is released right after this body, so the
        // manager must not keep pointing to it.
        ShowPlayerNameMgr::ingstance()->setNamesNode(nullptr);
        CUserProfile::instance()->parseContent("");
    }

    void open() {
        scene->addChild(TAVSettingPopupViewNew::create());
        TestDriver::frame();
    }
    /// The six switches: on and off for music, effects and names.
    std::vector<Button*> switches() const {
        // Tests address the buttons by their place here: 0 and 1 are music on and off, 2 and 3 the
        // effects, 4 and 5 the names. The list is collected anew on each call, so it is empty once
        // the window has closed.
        std::vector<Button*> all;
        for (Button* button : shown<Button>(scene))
            for (const char* title : {"开", "关", "显示", "隐藏"})
                if (button->title() == title) all.push_back(button);
        return all;
    }
    // Gives one character for each switch, so "x-x-x-" says that everything is on and "-x-x-x"
    // that everything is off.
    std::string highlighted() const {
        std::string marks;
        for (const Button* button : switches()) marks += button->isHighlighted() ? "x" : "-";
        return marks;
    }

    const engine::Ref<engine::Node> names = engine::Node::create();
};

/// What a new start of the game would find.
std::string saved() {
    CUserProfile profile;
    // A second profile reads the file, since the shared one would also show changes that haven't
    // been saved. The result has the order music, effects, names: "0 1 1" means that only the
    // music is off.
    profile.parseContent(QVFileUtil::getContentFromSD(CUserProfile::instance()->filePath));
    return std::to_string(profile.getBgMusic()) + " " + std::to_string(profile.getEffectMusic()) + " " +
           std::to_string(profile.getPlayerNameState());
}

}  // namespace

TEST_F(Settings, HoldAtOnceAndAfterARestart) {
    open();
    EXPECT_EQ(highlighted(), "x-x-x-");
    for (const size_t off : {1, 3, 5}) TestDriver::tap(switches()[off]);
    EXPECT_EQ(highlighted(), "-x-x-x");
    EXPECT_EQ(TAVMusicMgr::instance()->musicVolume, 0);
    EXPECT_FALSE(names->isVisible());
    EXPECT_EQ(ShowPlayerNameMgr::ingstance()->getPlayerNameState(), 0);

    // The back key closes the window, and with that the settings are written.
    TestDriver::key(engine::kBackKey);
    TestDriver::frame();
    EXPECT_TRUE(switches().empty()) << "closed";
    EXPECT_EQ(saved(), "0 0 0");

    open();
    EXPECT_EQ(highlighted(), "-x-x-x");
    for (const size_t on : {0, 2, 4}) TestDriver::tap(switches()[on]);
    EXPECT_EQ(highlighted(), "x-x-x-");
    EXPECT_EQ(TAVMusicMgr::instance()->musicVolume, 1);
    EXPECT_TRUE(names->isVisible());
}

TEST_F(Settings, AreSavedBeforeALogoutEndsTheGame) {
    open();
    TestDriver::tap(switches()[1]);
    EXPECT_TRUE(pressWhatSays("登出游戏"));
    EXPECT_TRUE(pressWhatSays("取消"));
    // Asking for a logout and then cancelling must not write the music switch yet; only the
    // confirmed logout below does.
    EXPECT_NE(saved(), "0 1 1");
    EXPECT_TRUE(pressWhatSays("登出游戏"));
    EXPECT_TRUE(pressWhatSays("确定"));
    EXPECT_EQ(saved(), "0 1 1");
}

TEST_F(Settings, OfDevelopersHaveASliderWhoseMiddleIsNeitherOnNorOff) {
    scene->addChild(TAVSettingPopupView::create());
    TestDriver::frame();
    const auto sliders = shown<engine::Slider>(scene);
    ASSERT_EQ(sliders.size(), 2u);
    // The slider's 50 becomes a volume of 0.5, which is neither the 0 of the off switch nor the 1
    // of the on switch, so both music buttons stay unlit.
    sliders[0]->setValue(50);
    EXPECT_EQ(TAVMusicMgr::instance()->musicVolume, 0.5f);
    open();
    EXPECT_EQ(highlighted(), "--x-x-");
}
