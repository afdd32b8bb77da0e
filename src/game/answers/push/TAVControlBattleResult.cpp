/*
 * Reads the outcome and reward of a battle and hands them on in one of two ways. On execute both
 * go into an action that is queued with the action manager. In a replay playIn passes just the
 * outcome straight to the player, without a reward or a queue.
 */
#include "game/answers/push/TAVControlBattleResult.h"

#include "engine/util/QVDataBlock.h"
#include "game/battle/BattleAniPlay.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVUpdateBattleResultAction.h"
#include "game/data/RecordText.h"
#include "game/data/TAVActionManager.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlBattleResult::toString() {
    return RecordText("BattleResult " + TAVControl::toString())
        .add("m_result", m_result)
        .add("reward", reward ? reward->toString() : "NULL");
}

void TAVControlBattleResult::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    m_result = in->readByte();
    reward = in->readObject<TAVBattleReward>();
}

void TAVControlBattleResult::execute() {
    log("TAVControlBattleResult::execute");
    auto* action = new TAVUpdateBattleResultAction;
    action->setResult(static_cast<TAVBattle::ResultType>(m_result));
    // The action gets its result and reward before it is queued, so the manager never holds a
    // half-filled one.
    action->setReward(reward);
    log("DEBUG: TAVControlBattleResult: %s", toString().c_str());
    TAVActionManager::instance()->addAction(action);
}

void TAVControlBattleResult::playIn(BattleAniPlay& replay) const {
    replay.executeBattleResult(static_cast<TAVBattle::ResultType>(m_result));
}
