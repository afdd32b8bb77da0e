/*
 * Tries the chat window in a bare scene, with lines put into the chat by say() in place of a
 * server. Lines said before open() are found by the window when it's created; later ones go
 * through hear(), which stores a line and hands it to the open window. Tab, typing channel and
 * whisper target belong to the ChatMgr singleton, so window and tests see the same values, and the
 * fixture sets them back. The short text over the map is checked at the end.
 */
#include "game/view/chat/PanelChat.h"

#include <algorithm>
#include <cmath>

#include "game/view/chat/ChatMsgView.h"
#include "game/view/chat/PanelChatEmotion.h"
#include "game/view/chat/PanelChatInput.h"
#include "game/view/chat/PanelChatText.h"
#include "platform/engine/control/ScrollView.h"
#include "tests/support/ChatLine.h"
#include "tests/support/ChooseInMenu.h"
#include "tests/support/ViewTest.h"

using engine::TestDriver;

namespace {

/// The chat with what has been said so far, without a world around it.
class ChatWindow : public ViewTest {
protected:
    ~ChatWindow() override {
        ChatMgr* chat = ChatMgr::instance();
        // The stored lines go as well, since a new window shows what was said before it.
        chat->clearMsgList();
        chat->displayChannel = ChatMgr::AllTab;
        chat->inputChannel = TAVChatMsg::World;
        chat->privateTargetId = 0;
    }

    void open() {
        window = PanelChat::createView();
        scene->addChild(window);
        window->doEnterAction();
        TestDriver::frames(20);
    }
    /// As it comes from the server.
    void hear(const ChatLine& line) const { window->addNewMsgToChatView(say(line)); }

    /// The lines of the open tab, from the newest on. Each stands upon the next.
    static std::vector<ChatMsgView*> rows() {
        std::vector<ChatMsgView*> rows = Screen::all<ChatMsgView>();
        std::ranges::reverse(rows);
        float y = 0;
        for (const ChatMsgView* row : rows) {
            EXPECT_EQ(row->y(), y);
            y += std::trunc(row->contentSize().height);
        }
        EXPECT_TRUE(rows.empty() || rows.front()->parent()->contentSize().height == y);
        return rows;
    }
    // The short name of the channel is the first text in the input panel.
    static std::string channel() { return shownTexts(Screen::foremost<PanelChatInput>()).front(); }
    static void pressFaces() { TestDriver::tap(344, 48); }
    static bool areFacesOpen() { return !Screen::all<PanelChatEmotion>().empty(); }

    PanelChat* window = nullptr;
};

}  // namespace

TEST_F(ChatWindow, ShowsTheLatestLinesOfEachTabFromTheBottomUp) {
    const std::string kLong =
        "山那边的风景很好，就是回来的路有点长，而且晚上会下雨，记得带上灯和厚一点的披风。";
    // Every seventh line, from 0 to 56, is long enough to wrap, so the rows differ in height and
    // rows() has something to add up.
    for (int i = 0; i < 60; ++i) say({.text = i % 7 == 0 ? kLong : std::to_string(i)});
    say({.channel = TAVChatMsg::Area, .text = "附近"});
    open();
    // 61 lines have been said and 50 are shown. The newest is among them, so the oldest are the
    // ones dropped.
    EXPECT_EQ(rows().size(), 50);
    EXPECT_TRUE(Screen::showsPart("附近"));

    Screen::press("世界");
    EXPECT_FALSE(Screen::showsPart("附近"));
    EXPECT_EQ(rows().size(), 50);
    // A new line in a full tab pushes out the oldest, and one for another channel leaves this tab
    // alone. Both area lines then appear under their own tab.
    hear({.text = kLong});
    hear({.channel = TAVChatMsg::Area, .text = "还在附近"});
    EXPECT_EQ(rows().size(), 50);
    EXPECT_FALSE(Screen::showsPart("还在附近"));
    Screen::press("区域");
    EXPECT_EQ(rows().size(), 2);
}

TEST_F(ChatWindow, GoesToTheNewestLine) {
    // Moves ten units a frame and stops within one of the goal. The distance should be a multiple
    // of ten: with 305 the finger would pass the goal and the loop would not end. The 120 frames
    // after it let the list come to rest.
    const auto drag = [](float from, float to) {
        TestDriver::touchDown(240, from);
        for (float y = from; std::abs(y - to) > 1; y += to > from ? 10 : -10) {
            TestDriver::touchMove(240, y);
            TestDriver::frame();
        }
        TestDriver::touchUp(240, to);
        TestDriver::frames(120);
    };
    for (int i = 0; i < 40; ++i) say({.text = std::to_string(i)});
    open();
    const auto* list = Screen::foremost<engine::ScrollView>();
    drag(600, 300);
    EXPECT_LT(list->contentOffset().y, -100) << "older lines show";
    hear({.text = "new"});
    // Offset 0 is the bottom, and a new line brings the list back there from wherever it was.
    EXPECT_EQ(list->contentOffset().y, 0);

    Screen::press("私聊");
    hear({.channel = TAVChatMsg::Private, .text = "psst"});
    drag(300, 500);
    EXPECT_EQ(list->contentOffset().y, 0) << "a few lines rest at the bottom, too";
}

TEST_F(ChatWindow, AnswersTheMenuOfALineThatHasGone) {
    say({.sender = 10007, .name = "小齿轮", .text = "谁要苹果？"});
    open();
    Screen::press("小齿轮");
    // As many lines as a tab holds, so the pressed one is gone while its menu is still open. The
    // menu has to know the sender's id and name without the row.
    for (int i = 0; i < 50; ++i) hear({.text = "我"});
    EXPECT_FALSE(Screen::showsPart("苹果"));
    chooseInMenu("私聊");
    EXPECT_EQ(ChatMgr::instance()->privateTargetId, 10007);
    EXPECT_EQ(ChatMgr::instance()->privateTargetName, "小齿轮");
    EXPECT_EQ(channel(), "私") << "whatever scene runs";
}

TEST_F(ChatWindow, TiesTheTabToTheChannelThatIsTypedInto) {
    open();
    // Five touches lead once around the channels and end at the world again, and the tab has to
    // follow.
    for (const char* next : {"私", "区", "公", "队", "世"}) {
        TestDriver::tap(44, 48);
        EXPECT_EQ(channel(), next);
    }
    EXPECT_EQ(ChatMgr::instance()->displayChannel, ChatMgr::WorldTab);
    Screen::press("队伍");
    EXPECT_EQ(channel(), "队");
    // Nothing can be typed into these two tabs, so the channel stays with the team.
    for (const char* readOnly : {"全部", "系统"}) {
        Screen::press(readOnly);
        EXPECT_EQ(channel(), "队") << readOnly;
    }
}

TEST_F(ChatWindow, AddsFacesAsLongAsTheServerTakesTheLine) {
    open();
    auto* box = Screen::foremost<engine::EditBox>();
    const auto pickTheLast = [] {
        pressFaces();
        TestDriver::tap(Screen::foremost<engine::Button>());
    };
    pickTheLast();
    EXPECT_EQ(box->text(), "/f56/");
    EXPECT_FALSE(areFacesOpen()) << "one is picked";
    std::string line;
    // 96 of these take 288 bytes in UTF-8. The code of a face adds five more, and it has to be
    // left out whole, since a part of it would be plain text.
    for (int i = 0; i < 96; ++i) line += "好";
    box->setText(line);
    pickTheLast();
    EXPECT_EQ(box->text(), line);

    pressFaces();
    EXPECT_TRUE(areFacesOpen());
    Screen::press("私聊");
    EXPECT_FALSE(areFacesOpen());
    EXPECT_EQ(channel(), "世") << "the touch was for the faces alone";
}

TEST_F(ChatWindow, SaysWhyALineReachesNobody) {
    open();
    Screen::press("发送");
    Screen::waitFor("不能发空消息！");
    // No whisper target is chosen here, which the server would need.
    Screen::press("私聊");
    auto* box = Screen::foremost<engine::EditBox>();
    box->setText("在吗");
    Screen::press("发送");
    Screen::waitFor("请先选择私聊对象！");
    // The line stays in the box, to be sent once somebody is chosen.
    EXPECT_EQ(box->text(), "在吗");
}

TEST_F(ChatWindow, LeavesItsLastTwoLinesOverTheMap) {
    PanelChatText* lines = PanelChatText::createView();
    scene->addChild(lines);
    lines->refershChatTextView();
    EXPECT_TRUE(shownTexts(scene).empty());
    for (const char* text : {"1", "2", "3"}) {
        say({.text = text});
        lines->refershChatTextView();
        TestDriver::frames(20);
    }
    const auto labels = Screen::all<engine::Label>();
    ASSERT_EQ(labels.size(), 2);
    // The newest line is found first and lies lowest; the first of the three has gone.
    EXPECT_EQ(labels[0]->getString(), "【世】栗子 : 3");
    EXPECT_EQ(labels[1]->getString(), "【世】栗子 : 2");
    EXPECT_GT(labels[1]->toWorldSpace({}).y, labels[0]->toWorldSpace({}).y);

    // Two long lines, so that both rows are replaced and neither may wrap into the other.
    for (int i = 0; i < 2; ++i) {
        say({.text = "山那边的风景很好，就是回来的路有点长，而且晚上会下雨，记得带上灯和厚一点的披风。"});
        lines->refershChatTextView();
        TestDriver::frames(20);
    }
    const auto* window = Screen::foremost<engine::ScrollView>();
    const auto beginnings = Screen::all<engine::Label>();
    ASSERT_EQ(beginnings.size(), 2);
    for (const engine::Label* label : beginnings) {
        EXPECT_TRUE(label->getString().starts_with("【世】栗子 : 山那边")) << label->getString();
        // The label's lower edge in the coordinates of the window. From there up to its full
        // height it must lie between 0 and the height of the view.
        const float y = window->toNodeSpace(label->toWorldSpace({})).y;
        EXPECT_TRUE(y >= 0 && y + label->contentSize().height <= window->viewSize().height) << "a row is cut";
    }
}
