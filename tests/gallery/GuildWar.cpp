/*
 * Shows the guild hall, the list of contested territories, and the score and result of a guild
 * battle. showMap() enters a real map with a guild leader as the player and moves the map's ground
 * into the page; goToWar() then attaches the battle's data to that map. The score and result pages
 * add their view only after this, since the data hangs on the current map.
 */
#include "engine/util/QVTimeUtil.h"
#include "game/data/guild/TAVGTerritory.h"
#include "game/data/guild/TAVMyGuildData.h"
#include "game/data/guild/TAVTerritory.h"
#include "game/view/guild/GuildBattleView.h"
#include "game/view/guild/PanelGuildBattlePointUI.h"
#include "game/view/guild/TAVGuildBattleResultPopupView.h"
#include "game/view/popup/Popups.h"
#include "game/view/world/PanelNewWorld.h"
#include "game/world/mission/TAVMissionManager.h"
#include "tests/gallery/Gallery.h"
#include "tests/support/EnterMap.h"
#include "tests/support/Press.h"

namespace {

constexpr int32_t kOwnGuild = 3, kOtherGuild = 4;
// A map ID packs three numbers: one in the top byte, one from bit 16 up, and the map's number in
// the low 16 bits. The hall has the player's own guild in the middle. The braces make the shifted
// numbers 64 bits wide, as a shift by 56 would overflow an int.
constexpr int64_t kHall = int64_t{3} << 56 | int64_t{kOwnGuild} << 16 | 3001;
constexpr int64_t kBattlefield = int64_t{4} << 56 | int64_t{1} << 16 | 4001;

engine::Ref<TAVPlayer> someLeader() {
    auto player = engine::adopt(new TAVPlayer);
    player->m_id = 1;
    player->m_name = "小麦";
    player->m_job = 3;
    player->m_level = 23;
    player->m_myGuildData = engine::adopt(new TAVMyGuildData);
    player->m_myGuildData->id = kOwnGuild;
    player->m_myGuildData->name = "面包与剑";
    player->m_myGuildData->title = 1;
    return player;
}

engine::Ref<TAVTerritory> territory(int32_t id, const char* name, const char* defender,
                                    const char* attacker) {
    auto territory = engine::adopt(new TAVTerritory);
    territory->id = territory->icon = id;
    territory->name = name;
    territory->info = "风从四面八方吹来，磨坊从来不停。谁的旗子插在坡顶，谁就有吃不完的面粉。";
    territory->rewardStone = 600;
    territory->rewardWood = 400;
    territory->rewardMoney1 = 50;
    territory->defenderName = defender;
    territory->attackerName = attacker;
    return territory;
}

PanelNewWorld* showMap(engine::Scene* stage, int64_t map, const engine::Point& cell) {
    TAVMissionManager::instance()->init();
    enterMap(map, cell, someLeader());
    engine::Node* ground = CWorld::instance()->getRootNode();
    // A node has one parent, so the ground leaves its old one before it joins the page. It is
    // added before the screen, which therefore lies on top.
    ground->removeFromParent();
    stage->addChild(ground);
    auto* screen = PanelNewWorld::createView();
    stage->addChild(screen);
    return screen;
}

/// The player's guild attacks.
void goToWar(engine::Scene* stage) {
    showMap(stage, kBattlefield, {15, 36});
    auto war = engine::adopt(new TAVGTerritory);
    war->guildID1 = kOtherGuild;
    war->guildName1 = "月亮上的猫";
    war->guildID2 = kOwnGuild;
    war->guildName2 = "面包与剑";
    war->points1 = 50;
    war->points2 = 150;
    war->showNPCList = {9001, 9004, 9007, 9051, 9052, 9053, 9054, 9055, 9056, 9057};
    // Server time is in milliseconds, so this is 6 minutes and 23 seconds from now.
    war->extraValue = QVTimeUtil::getServerTime() + 383'000;
    CWorld::instance()->getTAVMapInfo()->guildBattleData = war;
}

const GalleryPages kPages = {
    {"guild-hall",
     [](engine::Scene* stage) {
         showMap(stage, kHall, {14, 20});
     }},
    {"guild-war-list",
     [](engine::Scene* stage) {
         enterVillage(someLeader());
         GuildBattleView* window = GuildBattleView::create();
         stage->addChild(window);
         // One territory with both defender and attacker, one with a defender only, and one with
         // neither.
         window->refreshGuildBattleListView({territory(1, "风车坡", "月亮上的猫", "面包与剑"),
                                             territory(2, "弯弯桥", "一二三四五六七八", ""),
                                             territory(3, "老果园", "", "")});
     }},
    {"guild-war-score",
     [](engine::Scene* stage) {
         goToWar(stage);
         stage->addChild(PanelGuildBattlePointUI::createView());
     }},
    {"guild-war-result",
     [](engine::Scene* stage) {
         goToWar(stage);
         TAVGuildBattleResultPopupView* result = TAVGuildBattleResultPopupView::create();
         Popups::open(result);
         result->refreshView(kOwnGuild, 600, 400, 50);
     }},
};

}  // namespace
