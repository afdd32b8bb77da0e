/*
 * Shows the nearby window on a chosen tab and the player card popup. openNearby enters the village
 * as a sample player, adds a NearbyView and switches its tab; pages then supply players, teams or
 * a request to the view, to a tab page or to ReqDataMgr. openCard fills a card from a local
 * TAVPlayerInfo and sets which kind of viewer it is for.
 */
#include "game/data/player/TAVPlayerInfo.h"
#include "game/data/social/TAVAroundInfo.h"
#include "game/data/social/TAVReqData.h"
#include "game/view/team/PanelTeamNew.h"
#include "game/view/widget/TAVTabViewContainer.h"
#include "game/view/world/NearbyView.h"
#include "game/view/world/PanelPlayerInfo.h"
#include "game/view/world/TAVPlayerInfoPopupView.h"
#include "game/world/ReqDataMgr.h"
#include "tests/gallery/Gallery.h"
#include "tests/gallery/SomeTeam.h"
#include "tests/support/EnterMap.h"

namespace {

// The values serve as tab indexes, 0 to 3, so their order must match the order of tabs in
// NearbyView.
enum Tab { Players, Npcs, Teams, Requests };

NearbyView* openNearby(engine::Scene* stage, Tab tab) {
    auto player = engine::adopt(new TAVPlayer);
    player->m_id = 7;
    // The player enters the world before the view is created.
    enterVillage(player);
    NearbyView* view = NearbyView::create();
    stage->addChild(view);
    view->getFrame()->getTabContainer()->showTabByIndex(tab);
    return view;
}

engine::Ref<TAVAroundInfo> neighbour(const char* name, int16_t level, int8_t job, int8_t status) {
    auto player = engine::adopt(new TAVAroundInfo);
    player->name = name;
    player->level = level;
    player->job = job;
    player->status = status;
    return player;
}

void openCard(engine::Scene* stage, int viewType) {
    // Lives on the stack, so the pointer given to initViewByData is valid no longer than this
    // call.
    TAVPlayerInfo player;
    player.name = "半夜看书的法师";
    player.job = 3;
    player.level = 127;
    player.hpValue = 128000;
    player.atkType = 2;
    player.attackValue = 12800;
    player.speedValue = 999;
    // Six pets, models 5 to 10, with the same second value of 12.
    for (int32_t model = 5; model <= 10; ++model) player.petList.push_back({model, 12});
    TAVPlayerInfoPopupView* card = TAVPlayerInfoPopupView::create();
    card->initViewByData(&player);
    card->setViewType(viewType);
    stage->addChild(card);
}

const GalleryPages kPages = {
    {"nearby-players",
     [](engine::Scene* stage) {
         openNearby(stage, Players)
             ->setNearbyPlayerList({neighbour("红莲", 12, 1, 1), neighbour("半夜看书的法师", 99, 3, 0)});
     }},
    {"nearby-npcs", [](engine::Scene* stage) { openNearby(stage, Npcs); }},
    {"nearby-teams",
     [](engine::Scene* stage) {
         const NearbyView* view = openNearby(stage, Teams);
         engine::Node* page = view->getFrame()->getTabContainer()->getTabPageByIndex(Teams);
         // The cast yields null if the page at this index is not a PanelTeamNew, and the result is
         // used unchecked, so the index must be right.
         dynamic_cast<PanelTeamNew*>(page)->refreshTeamView({someTeam(1, 5), someTeam(2, 2)});
     }},
    {"nearby-requests",
     [](engine::Scene* stage) {
         // The view is opened first, so the request arrives while its tab is already showing.
         openNearby(stage, Requests);
         auto request = engine::adopt(new TAVReqData);
         request->m_actorName = "半夜看书的法师";
         request->m_type = TAVReqData::InviteToTeam;
         ReqDataMgr::instance()->addReqData(request);
     }},
    {"player-card", [](engine::Scene* stage) { openCard(stage, PanelPlayerInfo::Stranger); }},
    {"player-card-guild", [](engine::Scene* stage) { openCard(stage, PanelPlayerInfo::DeputyForMaster); }},
};

}  // namespace
