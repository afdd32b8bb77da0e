/*
 * Answers conditions from the player data behind a model. Mission conditions are put to the player
 * directly; the others go to QVChecker, which calls back into getValue here for the number to
 * compare. The player is looked up through the model on each call and not stored.
 */
#include "game/world/condition/CModelChecker.h"

#include "game/data/player/TAVPlayer.h"
#include "game/world/CModel.h"
#include "platform/engine/base/Log.h"

void CModelChecker::setModel(CModel* model) {
    m_model = model;
}

bool CModelChecker::isConditionSatisfy(const QVCondition* condition) {
    if (!condition) return false;
    const TAVPlayer* player = getPlayer();
    // Needed before the fallback to QVChecker: getValue gives 0 without a player, and a condition
    // such as "less than 5" would then be true.
    if (!player) {
        engine::log("CModelChecker, model is not CPlayer");
        return false;
    }
    switch (condition->getType()) {
        case QVCondition::MissionComplete:
            return player->isMissionComplete(condition->getValue());
        case QVCondition::MissionAccept:
            return player->isMissionAccept(condition->getValue());
        default:
            return QVChecker::isConditionSatisfy(condition);
    }
}

int32_t CModelChecker::getValue(int32_t type) {
    const TAVPlayer* player = getPlayer();
    return player ? player->get(type) : 0;
}

const TAVPlayer* CModelChecker::getPlayer() const {
    CModel* model = m_model;
    // The cast gives null when the model's data is of another class, so callers handle that case
    // like a missing model.
    return model ? dynamic_cast<const TAVPlayer*>(model->getData()) : nullptr;
}
