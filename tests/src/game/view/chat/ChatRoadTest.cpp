/*
 * Opens the chat from the map or from a fight, sends lines through the real servers and closes it
 * with the back key. A second player is connected beside the first, so a test can tell a line that
 * has reached somebody from one that is merely shown. Opening and closing take time, and the
 * helpers wait for them before the next touch.
 */
#include "game/view/battle/TAVBattleScene.h"
#include "game/view/chat/PanelChat.h"
#include "game/world/CNPC.h"
#include "game/world/CWorld.h"
#include "game/world/chat/ChatText.h"
#include "platform/engine/input/KeyListener.h"
#include "services/Player.h"
#include "tests/services/Visitor.h"
#include "tests/support/ChatLine.h"
#include "tests/support/ChooseInMenu.h"
#include "tests/support/InTheGame.h"

using engine::TestDriver;

namespace {

/// From the map into the chat and back, with the real servers.
class ChatRoad : public InTheGame {
protected:
    // The chosen tab, channel and whisper target are kept in a singleton. Left as they are, the
    // next test would start in a private talk.
    ~ChatRoad() override {
        ChatMgr* chat = ChatMgr::instance();
        chat->displayChannel = ChatMgr::AllTab;
        chat->inputChannel = TAVChatMsg::World;
        chat->privateTargetId = 0;
    }

    static void openByTheLastLines() {
        TestDriver::tap(240, 772);
        Screen::waitFor("聊天");
        // Lets the window come to rest, so that later touches meet its buttons where they stay.
        TestDriver::frames(20);
    }
    static void send(const std::string& text) {
        TestDriver::typeInto(Screen::foremost<engine::EditBox>(), text);
        Screen::press("发送");
    }
    static bool isOpen() { return !Screen::all<PanelChat>().empty(); }
    static void closeByBackKey() {
        std::this_thread::sleep_for(std::chrono::milliseconds(900));  // an impatient press does nothing
        TestDriver::key(engine::kBackKey);
        Screen::waitUntil([] { return !isOpen(); }, "the map");
    }
};

}  // namespace

TEST_F(ChatRoad, TalksWithAllAndWhispersToOne) {
    enter();
    Visitor friendly(servers(), "栗子");
    openByTheLastLines();
    send("大家好/f2/");
    // Waits for a part, as the shown line also carries the channel and the name.
    Screen::waitForPart("大家好");

    friendly.ask("20:3:0:" + hex("你好呀"));
    Screen::waitForPart("你好呀");
    Screen::press("栗子");
    chooseInMenu("私聊");
    send("小声点");
    Screen::waitForPart("小声点");
    // Asks on the visitor's own connection, which proves that the whisper went through the server.
    EXPECT_NE(friendly.ask("13:0").find("小声点"), std::string::npos);
    EXPECT_EQ(ChatMgr::instance()->msgList.back()->type, TAVChatMsg::Private);

    Screen::press("栗子");
    chooseInMenu("举报刷屏");
    Screen::waitFor("举报成功!");

    closeByBackKey();
    // On the map the same key asks whether to leave the game, so it mustn't get through to there.
    EXPECT_FALSE(Screen::shows("退出游戏")) << "the key was for the chat alone";
    openByTheLastLines();
}

TEST_F(ChatRoad, LeavesNoWindowBehindInAFight) {
    enter([](services::Player& player) { player.map = 1006; });
    CWorld* world = CWorld::instance();
    world->toMonsterBattle(61, world->getNPCList(261).front()->getNPCIndex());
    waitForScene<TAVBattleScene>("the fight");
    // The second turn shows that the chat opens and sends again after it has been closed in a
    // fight.
    for (int i = 0; i < 2; ++i) {
        openByTheLastLines();
        send("等我打完");
        Screen::waitForPart("等我打完");
        closeByBackKey();
        // Looks through the children of the scene itself, where a closed window could stay
        // unnoticed.
        for (const engine::Node* child : engine::Director::instance()->runningScene()->children())
            EXPECT_FALSE(dynamic_cast<const PanelChat*>(child));
    }
}
