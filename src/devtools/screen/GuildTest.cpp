/*
 * Lists guild views as menu entries, some opened as normal views and some placed on the scene. Two
 * names are kept in the menu with no action behind them. Most views open without sample data; the
 * battle result gets fixed numbers, and the shop entry just logs a word.
 */
#include "devtools/screen/GuildTest.h"

#include "game/view/guild/GuildApplyListView.h"
#include "game/view/guild/GuildBattleView.h"
#include "game/view/guild/GuildMemberView.h"
#include "game/view/guild/PanelCellGuild.h"
#include "game/view/guild/PanelCellGuildBuilding.h"
#include "game/view/guild/PanelCheckGuildInfo.h"
#include "game/view/guild/PanelGuildBattlePointUI.h"
#include "game/view/guild/PanelMyGuild.h"
#include "game/view/guild/TAVGuildBattleResultPopupView.h"
#include "game/view/guild/TAVGuildShopView.h"

namespace {

// The values are passed by position, as winner, stone, wood and diamonds. All four are plain ints,
// so the compiler would not notice if two of them were swapped.
void showResult(TAVGuildBattleResultPopupView* popup) {
    constexpr int kWinner = 1, kStone = 122, kWood = 223, kDiamonds = 33;
    popup->refreshView(kWinner, kStone, kWood, kDiamonds);
}

}  // namespace

GuildTest::GuildTest() {
    createTestMenu({
        opensOnScene<PanelCellGuild>("testCellGuild"),
        doesNothing("testGuildlistTabel"),
        opens<PanelCheckGuildInfo>("testCheckGuildInfo"),
        opens<PanelMyGuild>("testMyGuildView"),
        opens<PanelCellGuildBuilding>("testCellGuildBuilding"),
        doesNothing("testGuildBuildingTable"),
        opensOnScene<GuildMemberView>("成员列表"),
        opensOnScene<GuildApplyListView>("申请列表"),
        opensOnScene<TAVGuildShopView>("公会商店", [](engine::Node* /*view*/) { engine::log("null"); }),
        opens<GuildBattleView>("公会战据点"),
        opens<PanelGuildBattlePointUI>("公会战积分"),
        opens<TAVGuildBattleResultPopupView>("公会战结果", showResult),
    });
}
