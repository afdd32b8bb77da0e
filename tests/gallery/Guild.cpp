/*
 * Shows the guild window, its popups and its shop with made-up guilds, members, buildings and
 * offers. openWindow() enters the village as a player of a given rank and presses a page; the
 * pages then pass their data straight to the refresh methods of the view. The popup cards for a
 * guild and a building are shown alone, without a player or window.
 */
#include "engine/util/QVTimeUtil.h"
#include "game/data/guild/TAVGuild.h"
#include "game/data/guild/TAVMyGuildData.h"
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/tables/CGameData.h"
#include "game/view/guild/TAVCheckGuildInfoPopupView.h"
#include "game/view/guild/TAVGuildBuildingInfoPopupView.h"
#include "game/view/guild/TAVGuildShopView.h"
#include "game/view/guild/TAVGuildView.h"
#include "game/world/WorldMenuTipsMgr.h"
#include "tests/gallery/Gallery.h"
#include "tests/support/EnterMap.h"
#include "tests/support/Press.h"

namespace {

// The guild list gives these the levels 10 down to 1, so an eleventh name would get level 0. The
// second one also names someGuild().
constexpr const char* kNames[] = {"风车磨坊",     "半夜看书的法师们", "镜湖钓鱼社", "红莲",     "枫叶茶会",
                                  "铁匠铺的常客", "慢慢走",           "晨风",       "大雁南飞", "苹果派联盟"};

TAVGuild someGuild() {
    TAVGuild guild;
    guild.id = 1;
    guild.name = kNames[1];
    guild.level = 10;
    guild.stone = 20000;
    guild.wood = 19999;
    guild.money1 = 12800;
    guild.liveness = 4500;
    // Repeated until the notice is far longer than a usual one, to show how the views deal with
    // the overflow.
    for (int i = 0; i < 20; ++i) guild.notice += "周六晚上八点在风车下集合哦，";
    guild.memberCount = 128;
    guild.masterName = "半夜看书的法师";
    return guild;
}

// Time left is given in seconds, while completeTime is in milliseconds of server time: 5000
// becomes 5,000,000 ms from now. With 0, completeTime stays as the constructor left it, and no
// upgrade is running.
engine::Ref<TAVGuildBuilding> building(int8_t id, int8_t level, int64_t secondsLeft = 0) {
    auto some = engine::adopt(new TAVGuildBuilding(id, level));
    if (secondsLeft) some->completeTime = QVTimeUtil::getServerTime() + secondsLeft * 1000;
    return some;
}

std::vector<engine::Ref<TAVGuildMember>> somePeople() {
    std::vector<engine::Ref<TAVGuildMember>> people;
    for (int8_t i = 1; i <= 9; ++i) {
        auto person = engine::adopt(new TAVGuildMember);
        person->playerID = i;
        person->name = i == 2 ? "半夜看书的法师" : "栗子" + std::to_string(i);
        // 127 is the highest value that int8_t holds, so the second person shows the widest level
        // beside ordinary ones from 11 to 19.
        person->level = static_cast<int8_t>(i == 2 ? 127 : 10 + i);
        person->title = i == 1   ? TAVGuildMember::Leader
                        : i == 2 ? TAVGuildMember::Elder
                                 : TAVGuildMember::Member;
        // Numbers 2, 5 and 8 are offline, so the list mixes both states.
        person->isOnline = i % 3 != 2;
        people.push_back(person);
    }
    return people;
}

/// The window of a player with this rank in his guild, 0: without one.
TAVGuildView* openWindow(engine::Scene* stage, int8_t title, const char* page) {
    const auto player = engine::adopt(new TAVPlayer);
    player->m_id = 1;
    player->m_money1 = 1280;
    player->m_gPoints = 4280;
    // Rank 0 leaves the guild data unset, which is how a player without a guild is told apart.
    // This has to be done before the player enters the village.
    if (title) player->m_myGuildData = engine::adopt(new TAVMyGuildData);
    if (title) player->m_myGuildData->title = title;
    enterVillage(player);
    TAVBag::instance()->clear();
    TAVBag::instance()->addItem(CGameData::instance()->getItem(35000000), 99);
    WorldMenuTipsMgr::instance()->hasGuildApply = true;
    TAVGuildView* window = TAVGuildView::createView();
    stage->addChild(window);
    // The words are looked for among what is shown, so the window must be in the scene by now.
    pressWhatSays(page);
    return window;
}

TAVGuildView* openMyGuild(engine::Scene* stage, int8_t title) {
    TAVGuildView* window = openWindow(stage, title, "我的公会");
    const TAVGuild guild = someGuild();
    // The second building is being upgraded, with 1 hour, 23 minutes and 20 seconds left; the
    // other two are idle.
    window->refreshMyGuildView(&guild, {building(1, 4), building(2, 3, 5000), building(3, 1)});
    return window;
}

void openBuilding(engine::Scene* stage, int8_t level, int64_t secondsLeft) {
    auto* card = TAVGuildBuildingInfoPopupView::create();
    card->setGuildBuilding(building(1, level, secondsLeft));
    stage->addChild(card);
}

engine::Ref<TAVShopItem> offer(int32_t item, int32_t diamonds, int32_t points) {
    auto some = engine::adopt(new TAVShopItem);
    // Any price in points makes it an exchange; otherwise it is an offer for diamonds. The callers
    // give one price and leave the other at 0.
    some->m_type = points > 0 ? TAVShopItem::Exchange : int8_t{1};
    some->m_itemID = item;
    some->m_money1 = diamonds;
    some->m_gpoints = points;
    return some;
}

void openShop(engine::Scene* stage, const char* tab, const std::vector<engine::Ref<TAVShopItem>>& offers) {
    // Called for the player and the bag that it sets up. Its window is taken away at once, so that
    // the shop stands alone.
    openWindow(stage, TAVGuildMember::Member, "我的公会")->removeFromParent();
    TAVGuildShopView* window = TAVGuildShopView::createView();
    stage->addChild(window);
    pressWhatSays(tab);
    // Fills whichever tab is current, so the tab has to be pressed first.
    window->updateCurShopItemView(offers);
}

const GalleryPages kPages = {
    {"guild-list",
     [](engine::Scene* stage) {
         std::vector<engine::Ref<TAVGuildInfo>> guilds;
         for (const char* name : kNames) {
             auto guild = engine::adopt(new TAVGuildInfo);
             guild->name = name;
             // The size is read before the guild is added, so the first gets rank 1 and level 10,
             // the last rank 10 and level 1.
             guild->id = guild->rank = static_cast<int32_t>(guilds.size()) + 1;
             guild->level = static_cast<int8_t>(11 - guild->rank);
             guilds.push_back(guild);
         }
         openWindow(stage, TAVGuildMember::Member, "公会列表")->refreshGuildListview(guilds);
     }},
    {"guild-card",
     [](engine::Scene* stage) {
         auto* card = TAVCheckGuildInfoPopupView::create();
         const TAVGuild guild = someGuild();
         card->setGuild(&guild);
         stage->addChild(card);
     }},
    {"guild-none", [](engine::Scene* stage) { openWindow(stage, 0, "我的公会"); }},
    {"guild-create",
     [](engine::Scene* stage) {
         openWindow(stage, 0, "我的公会");
         pressWhatSays("创建公会");
     }},
    {"guild-own", [](engine::Scene* stage) { openMyGuild(stage, TAVGuildMember::Member); }},
    {"guild-own-leader", [](engine::Scene* stage) { openMyGuild(stage, TAVGuildMember::Leader); }},
    {"guild-notice",
     [](engine::Scene* stage) {
         openMyGuild(stage, TAVGuildMember::Leader);
         pressWhatSays("修改公告");
     }},
    {"guild-donate",
     [](engine::Scene* stage) {
         openMyGuild(stage, TAVGuildMember::Member);
         pressWhatSays("捐献");
     }},
    {"guild-members",
     [](engine::Scene* stage) {
         const TAVGuildView* window = openWindow(stage, TAVGuildMember::Leader, "成员列表");
         window->getMemberView()->refreshGuildListView(somePeople(), false);
     }},
    {"guild-applicants",
     [](engine::Scene* stage) {
         openWindow(stage, TAVGuildMember::Leader, "申请列表")->refreshGuildApplyList(somePeople());
     }},
    {"guild-building", [](engine::Scene* stage) { openBuilding(stage, 9, 0); }},
    {"guild-building-upgrading", [](engine::Scene* stage) { openBuilding(stage, 5, 93784); }},
    {"guild-building-highest", [](engine::Scene* stage) { openBuilding(stage, 10, 0); }},
    {"guild-shop",
     [](engine::Scene* stage) {
         openShop(stage, "钻石商店", {offer(35000000, 1, 0), offer(35000001, 2, 0), offer(100018, 980, 0)});
     }},
    {"guild-shop-points",
     [](engine::Scene* stage) {
         openShop(stage, "积分商店", {offer(540002, 0, 60), offer(310001, 0, 40), offer(100014, 0, 300)});
     }},
};

}  // namespace
