/*
 * Takes in a newly created character: it is added to the login context and selected there, an
 * action reports it, and CWorld is told which animation to use. Without a player, execute ends
 * after the toast and the log.
 */
#include "game/answers/response/TAVResponseCreatePlayer.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/net/login/CLoginContext.h"
#include "game/view/widget/Toasts.h"
#include "game/world/CWorld.h"

using engine::log;

namespace {

constexpr int kIntroduction = 215;  // the animation that welcomes a new character

}  // namespace

std::string TAVResponseCreatePlayer::toString() {
    return RecordText("CreatePlayer " + TAVResponse::toString())
        .add("player", player ? player->toString() : "NULL");
}

void TAVResponseCreatePlayer::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in);
    if (hasFailed()) return;
    // The base class is called without the extra argument that other answers pass. The text is
    // read here instead, just before the player.
    rcText = in->readString();
    player = in->readObject<TAVPlayer>();
}

void TAVResponseCreatePlayer::execute() {
    Toasts::showToastText(rcText);
    log("ResponseCreatePlayer::execute");
    log("INFO: [%s]", toString().c_str());
    // Null after a failure, because parsing stops before the player is read.
    if (!player) {
        log("TAVResponseCreatePlayer::execute: player is NULL");
        return;
    }
    // Added first, so that the id selected next belongs to a character that the context has.
    CLoginContext::instance()->addNewPlayer(player);
    CLoginContext::instance()->setSelectedPlayer(player->m_id);
    TAVActionManager::instance()->addAction(TAVActionType::CharacterCreated);
    CWorld::instance()->setIsSpecialMissionlAni(true);
    CWorld::instance()->setSpecialMissionlAniID(kIntroduction);
}
