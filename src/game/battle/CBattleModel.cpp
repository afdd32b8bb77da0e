#include "game/battle/CBattleModel.h"

#include "game/config/TAVGameCfg.h"

void CBattleModel::setSkillCD(int round, int32_t skillID) {
    if (!m_data || round < 0 || round >= TAVGameCfg::MAX_BATTLE_ROUND) return;
    m_data->skillPerRound.resize(static_cast<size_t>(TAVGameCfg::MAX_BATTLE_ROUND));
    m_data->skillPerRound[static_cast<size_t>(round)] = skillID;
}
