/*
 * Opens popups, single rows and lists about players, requests and menus, many of them filled with
 * made-up data. The constructor ties each entry to a view type and, where there is one, to a
 * function that gets the view and fills it. The icons take another way, through openIcons, as that
 * entry opens two views.
 */
#include "devtools/screen/CellNearbyPlayerListTest.h"

#include <vector>

#include "engine/util/QVMathUtil.h"
#include "game/data/player/AttackType.h"
#include "game/data/player/TAVPlayerInfo.h"
#include "game/data/social/TAVReqData.h"
#include "game/data/tables/CGameData.h"
#include "game/view/list/PanelCellMenu.h"
#include "game/view/list/PanelCellNearbyPlayerList.h"
#include "game/view/list/PanelCellRequestList.h"
#include "game/view/popup/MenuPopupView.h"
#include "game/view/world/NearbyView.h"
#include "game/view/world/PanelPlayerInfoIcon.h"
#include "game/view/world/TAVPlayerInfoPopupView.h"

namespace {

constexpr const char* kMenuText = "加为好友";

void showPlayer(TAVPlayerInfoPopupView* popup) {
    const engine::Ref<TAVPlayerInfo> player = engine::adopt(new TAVPlayerInfo);
    player->name = "playerName";
    player->job = 1;
    player->sex = 0;
    player->level = 10;
    player->hpValue = 10;
    player->atkType = MeleeAttack;
    player->attackValue = 500;
    player->speedValue = 20;
    // Adds seven pets, from {50, 20} to {56, 26}. The cast is needed because i - 30 is an int,
    // which braces don't narrow to int16_t.
    for (int16_t i = 50; i <= 56; i++) player->petList.push_back({i, static_cast<int16_t>(i - 30)});
    popup->initViewByData(player);
}

void showPlayerIcon(PanelPlayerInfoIcon* icon) {
    // The names tell the numbers apart, as the call takes six of them in a row and the compiler
    // wouldn't notice a swap.
    constexpr int kJob = 1, kSex = 1, kLevel = 25, kHp = 1000, kSpeed = 500, kAttack = 1000;
    icon->setPlayerInfoIcon("playerName", kJob, kSex, kLevel, kHp, kSpeed, kAttack, MeleeAttack);
}

void showPetIcon(PanelPlayerInfoIcon* icon) {
    constexpr int kModel = 100, kLevel = 25;
    // The pet's icon gets a place of its own, because openIcons opens it after the player's icon,
    // which isn't moved.
    icon->setPosition(100, 400);
    icon->setPetInfoIcon(CGameData::instance()->getPetModel(kModel), kLevel);
}

void showRequest(PanelCellRequestList* row) {
    const engine::Ref<TAVReqData> request = engine::adopt(new TAVReqData);
    request->m_type = TAVReqData::InviteToTeam;
    request->m_actorName = "actorName";
    row->setPosition(0, 400);
    row->setData(request);
}

// Fills the table with 20 requests, from player_0 to player_19. Their types are random, so the mix
// of rows differs from one opening to the next.
void showRequests(PanelCellRequestListTable* table) {
    constexpr int kRequests = 20;
    std::vector<TAVReqData*> requests;
    for (int i = 0; i < kRequests; i++) {
        // The vector holds plain pointers and owns nothing. Autorelease keeps the requests alive
        // until the table has received them.
        auto* request = engine::autoreleased(new TAVReqData);
        request->m_actorName = engine::formatted("player_%d", i);
        request->m_guildName = "guildName";
        request->m_type = static_cast<int8_t>(QVMathUtil::getRandomByRange(1, 5));
        requests.push_back(request);
    }
    table->updateReqList(requests);
}

void showMenuRow(PanelCellMenu* row) {
    row->setPosition(0, 400);
    row->setMenu(kMenuText);
}

void showMenu(PanelCellMenuTable* table) {
    // The four rows have the same text and differ only in their place.
    table->updateMenuList({kMenuText, kMenuText, kMenuText, kMenuText});
}

void showMenuPopup(MenuPopupView* popup) {
    popup->initPopupTitle("playerName");
    popup->initContent({kMenuText, kMenuText, kMenuText, kMenuText});
}

}  // namespace

CellNearbyPlayerListTest::CellNearbyPlayerListTest() {
    createTestMenu({
        opens<TAVPlayerInfoPopupView>("showPlayerInfo", showPlayer),
        {"showPlayerInfoIcon", [this] { openIcons(); }},
        opens<PanelCellNearbyPlayerList>("showCellNearPlayer"),
        opensList<PanelCellNearbyPlayerListTable>("showCellNearPlayerList", LeaveAsItIs()),
        opens<NearbyView>("showNearbyView"),
        opens<PanelCellRequestList>("showCellRequest", showRequest),
        opensList<PanelCellRequestListTable>("showCellRequestList", showRequests),
        opens<PanelCellMenu>("showCellMenu", showMenuRow),
        opensList<PanelCellMenuTable>("showCellMenuList", showMenu),
        opens<MenuPopupView>("showCellPopupMenu", showMenuPopup),
    });
}

// Opens the same view type twice, since one fill function sets it up for a player and the other
// for a pet.
void CellNearbyPlayerListTest::openIcons() {
    open<PanelPlayerInfoIcon>(showPlayerIcon);
    open<PanelPlayerInfoIcon>(showPetIcon);
}
