/*
 * Reads one player's data from the reply and shows it on a popup card over the running scene. In
 * the world scene the card's type is the one stored in CWorld, while in the guild scene it is
 * worked out from two guild ranks.
 */
#include "game/answers/response/TAVResponseGetPlayerInfo.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/guild/TAVGuildMember.h"
#include "game/data/guild/TAVMyGuildData.h"
#include "game/data/player/TAVPlayer.h"
#include "game/view/guild/TAVGuildScene.h"
#include "game/view/scene/RunningScene.h"
#include "game/view/widget/Toasts.h"
#include "game/view/world/PanelPlayerInfo.h"
#include "game/view/world/TAVPlayerInfoPopupView.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/world/CWorld.h"

namespace {

/// Which buttons the card has. It depends on the guild ranks of the player and of the member whom he looks
/// at.
int guildViewType(int8_t own, int8_t other) {
    // A leader who looks at an elder gets DeputyForMaster, and MemberForMaster for any other rank.
    // For an elder and for the ranks below, the other member's rank makes no difference.
    switch (own) {
        case TAVGuildMember::Leader:
            return other == TAVGuildMember::Elder ? PanelPlayerInfo::DeputyForMaster
                                                  : PanelPlayerInfo::MemberForMaster;
        case TAVGuildMember::Elder:
            return PanelPlayerInfo::MemberForDeputy;
        default:
            return PanelPlayerInfo::GuildMate;
    }
}

}  // namespace

std::string TAVResponseGetPlayerInfo::toString() {
    return "GetPlayerInfo " + TAVResponse::toString();
}

void TAVResponseGetPlayerInfo::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    playerInfo = in->readObject<TAVPlayerInfo>();
}

void TAVResponseGetPlayerInfo::execute() {
    if (hasFailed() || !playerInfo) {
        Toasts::showToastText(rcText);
        return;
    }
    engine::Scene* scene = runningScene<TAVWorldScene>();
    auto* guildScene = runningScene<TAVGuildScene>();
    int viewType = CWorld::instance()->getPInfoViewType();
    // The guild scene takes precedence: it replaces both the stored view type and the parent of
    // the card.
    if (guildScene) {
        const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
        if (!player || !player->m_myGuildData) return;
        viewType = guildViewType(player->m_myGuildData->title, guildScene->getObserverTittle());
        scene = guildScene;
    }
    // With neither scene running there is no parent for the card, so none is created.
    TAVPlayerInfoPopupView* card = scene ? TAVPlayerInfoPopupView::create() : nullptr;
    if (!card) return;
    card->initViewByData(playerInfo);
    card->setViewType(viewType);
    scene->addChild(card);
}
