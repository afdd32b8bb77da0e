/*
 * Removes the selected character from the login context and then adds an action that reports it.
 * In this order, the character is already gone when the action is handled.
 */
#include "game/answers/response/TAVResponseDeletePlayer.h"

#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/net/login/CLoginContext.h"
#include "platform/engine/base/Log.h"

void TAVResponseDeletePlayer::execute() {
    engine::log("ResponseDeletePlayer::execute");
    CLoginContext::instance()->deleteSelectedPlayer();
    TAVActionManager::instance()->addAction(TAVActionType::CharacterDeleted);
}
