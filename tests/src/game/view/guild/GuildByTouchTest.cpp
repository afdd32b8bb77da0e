/*
 * Uses the guild window as a player does, against the test servers: founding, donating, taking in
 * members, browsing and shopping. A Visitor plays the second person where one is needed, sending
 * requests directly while the player's own window is open. Each step waits for a text or a value
 * that only the answer can bring, because the next press depends on it.
 */
#include "game/data/guild/TAVMyGuildData.h"
#include "game/data/item/TAVBag.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/TAVNetwork.h"
#include "game/net/requests/GuildRequests.h"
#include "game/view/guild/PanelCellGuildBuilding.h"
#include "game/view/guild/PanelCellGuildMember.h"
#include "game/view/guild/TAVCreateGuildPopupView.h"
#include "game/view/guild/TAVGuildDonatePopupView.h"
#include "game/view/guild/TAVGuildScene.h"
#include "game/view/guild/TAVGuildShopScene.h"
#include "game/world/CNPC.h"
#include "game/world/CWorld.h"
#include "game/world/WorldMenuTipsMgr.h"
#include "game/world/event/TAVGameEventManager.h"
#include "platform/engine/control/TableView.h"
#include "services/Player.h"
#include "tests/services/Visitor.h"
#include "tests/support/InTheGame.h"

using engine::TestDriver;

namespace {

constexpr int32_t kStone = 35000000;
constexpr const char* kGuild = "麦田";
/// Has more members than fit into the list at once.
constexpr int32_t kLargeGuild = 1;

/// The window of the guilds, with the guilds of the valley.
class GuildByTouch : public InTheGame {
protected:
    static void openWindow() {
        // The scene is put in place directly, without the way through the menus.
        engine::Director::instance()->replaceScene(engine::adopt(new TAVGuildScene));
        waitForScene<TAVGuildScene>("the guilds");
    }
    static void found() {
        openWindow();
        Screen::press("我的公会");
        Screen::press("创建公会");
        TestDriver::frames(20);
        TestDriver::typeInto(Screen::foremost<engine::EditBox>(), kGuild);
        // The first button of the panel founds the guild. The list of members appears only for
        // somebody who has one, so waiting for it waits for the answer.
        TestDriver::tap(shown<engine::Button>(Screen::foremost<PanelCreateGuild>()).front());
        Screen::waitFor("成员列表");
        Screen::waitFor(kGuild);
    }
    // Looked up on every call, as each page has a list of its own.
    static engine::TableView* list() { return Screen::foremost<engine::TableView>(); }
    /// As a finger does that pulls the list up.
    static void scrollToTheEnd() {
        // The list leaves its end first, so that the jump to maxOffset() is a movement even if it
        // already stood there.
        list()->setContentOffset({0, -1});
        list()->setContentOffset(list()->maxOffset());
    }
};

}  // namespace

TEST_F(GuildByTouch, IsFoundedAndHelped) {
    enter([](services::Player& player) {
        // Two stacks of 99 make 198 stones. Giving 100 takes more than one stack holds and has to
        // leave 98.
        player.items.push_back({.slot = 30, .id = kStone, .count = 99});
        player.items.push_back({.slot = 31, .id = kStone, .count = 99});
    });
    found();
    Screen::press("捐献");
    TestDriver::frames(20);
    // The second field is the one for stones. One stone is worth one point here.
    TestDriver::typeInto(Screen::all<engine::EditBox>()[1], "100");
    TestDriver::tap(shown<engine::Button>(Screen::foremost<PanelGuildDonate>()).front());
    Screen::waitUntil([] { return player().getGPoints() == 100; }, "the points");
    EXPECT_EQ(TAVBag::instance()->getItemCountFromBag(kStone), 98);

    Screen::press("修改公告");
    TestDriver::frames(20);
    std::string notice;
    // Fifty times seven characters give a notice of 350, which has to come back from the server
    // whole.
    for (int line = 0; line < 50; ++line) notice += "天亮前到磨坊。";
    TestDriver::typeInto(Screen::foremost<engine::EditBox>(), notice);
    Screen::press("确定");
    Screen::waitFor(notice);

    TestDriver::tap(shown<engine::Button>(Screen::all<PanelCellGuildBuilding>().front()).front());
    Screen::press("升级");
    Screen::press("确定");
    Screen::waitFor("升级中");
}

TEST_F(GuildByTouch, TakesInWhoApplies) {
    enter();
    found();
    Visitor visitor(servers(), "栗子");
    // The visitor applies to the guild just founded. Its ID is known only now, from the player's
    // own data.
    visitor.ask("58:10:" + std::to_string(player().m_myGuildData->id));
    const auto isTold = [] {
        // Each poll asks for the first page of applicants again, because the application may reach
        // the server after an earlier question.
        GuildRequests::sendBrowseGuildApplyList(1);
        TestDriver::frames(10);
        return WorldMenuTipsMgr::instance()->getHasGuildApply();
    };
    Screen::waitUntil(isTold, "the news");
    Screen::press("申请列表");
    Screen::waitFor("Lv:1 栗子 申请入会");
    // Reaching the end asks for another page, and with one applicant it is empty. It must not
    // remove the applicant already shown, who is accepted right after.
    scrollToTheEnd();
    Screen::waitUntil([] { return TAVNetwork::instance()->isIdle(); }, "an empty page");
    TestDriver::frames(2);
    Screen::press("接受");
    Screen::waitUntil([] { return !Screen::shows("Lv:1 栗子 申请入会"); }, "an empty list");
    // With the last applicant gone, the mark for waiting applications goes out as well.
    EXPECT_FALSE(WorldMenuTipsMgr::instance()->getHasGuildApply());

    Screen::press("成员列表");
    Screen::waitForPart("栗子");
    Screen::press("查看");
    Screen::waitFor("提升职位");
    // The leadership is offered only after the promotion to elder. Once it is handed over, the
    // founder is an elder himself.
    Screen::press("提升职位");
    Screen::waitFor("长老");
    Screen::press("查看");
    Screen::waitFor("转让会长");
    Screen::press("转让会长");
    Screen::press("确定");
    Screen::waitUntil([] { return player().m_myGuildData->title == TAVGuildMember::Elder; },
                      "another leader");
    // Gives the window time to rebuild the cards for the new title before one is opened.
    TestDriver::frames(20);
    Screen::press("查看");
    Screen::waitFor("加为好友");
    EXPECT_TRUE(Screen::shows("逐出公会")) << "elders see the same card of everybody";
}

TEST_F(GuildByTouch, TakesThePlayerInAndExpelsHimWhileHeLooks) {
    enter();
    // The leader's record is prepared before the visitor enters under the same name, so that he
    // may accept and expel.
    servers().settle("栗子", [](services::Player& leader) {
        leader.guild = kLargeGuild;
        leader.guildTitle = TAVGuildMember::Leader;
    });
    Visitor leader(servers(), "栗子");
    openWindow();
    Screen::press("我的公会");
    Screen::waitFor("创建公会");
    GuildRequests::sendApplyToGuild(kLargeGuild);
    // The application has to be stored before the leader can accept it.
    Screen::waitFor("成功提交申请!");
    leader.ask("58:11:" + std::to_string(player().m_id));
    // The player touches nothing from here on. The pages have to come and go with what the leader
    // does.
    Screen::waitFor("成员列表");
    Screen::waitFor("退出公会");
    leader.ask("58:14:" + std::to_string(player().m_id));
    Screen::waitFor("创建公会");
    EXPECT_FALSE(Screen::shows("成员列表"));
}

TEST_F(GuildByTouch, ListsMoreThanAPage) {
    enter([](services::Player& player) { player.guild = kLargeGuild; });
    openWindow();
    Screen::waitForPart("第1名");
    scrollToTheEnd();
    const auto isLonger = [](float rows) {
        // Both values differ per call: rows is captured by copy, and list() measures whichever
        // list is in front at the time of the poll.
        return
            [rows] { return list()->contentSize().height >= rows * PanelCellGuildMember::ROW_SIZE.height; };
    };
    // A page holds ten guilds, so a height of eleven rows can be reached only with the second one.
    Screen::waitUntil(isLonger(11), "the second page of guilds");
    Screen::press("成员列表");
    Screen::waitUntil(isLonger(12), "all members");
}

TEST_F(GuildByTouch, SellsInItsHallForDiamondsAndForPoints) {
    constexpr int32_t kShopkeeper = 3002;
    enter([](services::Player& player) {
        player.guild = kLargeGuild;
        player.diamonds = 100;
        player.guildPoints = 100;
    });
    openWindow();
    Screen::press("我的公会");
    Screen::waitFor("进入大厅");
    Screen::press("进入大厅");
    // The hall is another map, and its people appear only after it has loaded. An empty list has
    // no front().
    Screen::waitUntil([] { return !CWorld::instance()->getNPCList(kShopkeeper).empty(); }, "the hall");
    // The event of the shopkeeper is triggered directly, so the player need not walk up to her.
    TAVGameEventManager::instance()->triggerEvent(CWorld::instance()->getNPCList(kShopkeeper).front());
    Screen::waitFor("看看仓库");
    Screen::press("看看仓库");
    waitForScene<TAVGuildShopScene>("the shops");
    Screen::waitFor("石材");
    Screen::press("购买");
    Screen::press("确定");
    // The stone costs one of the 100 diamonds.
    Screen::waitUntil([] { return player().getMoney1() == 99; }, "the stone");
    Screen::press("积分商店");
    Screen::waitFor("银边箱子");
    Screen::press("兑换");
    Screen::press("确定");
    // The chest costs 60 of the 100 points.
    Screen::waitForPart("当前积分:40");
    Screen::press("钻石商店");
    // A single frame has to do: the goods of the first shop are kept and not asked for again.
    TestDriver::frame();
    EXPECT_TRUE(Screen::shows("石材")) << "it is still there";
}
