/*
 * Marks the action as a BattleRound and keeps its own list of records, without null entries.
 */
#include "game/battle/TAVUpdateBattleAnimAction.h"

#include "game/data/TAVActionType.h"

TAVUpdateBattleAnimAction::TAVUpdateBattleAnimAction() : TAVAction(TAVActionType::BattleRound) {}

void TAVUpdateBattleAnimAction::setAnimList(const AnimList& animList) {
    m_animList = animList;
    std::erase(m_animList, nullptr);
}
