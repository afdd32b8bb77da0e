/*
 * Declares the reply that carries the damage ranking, which parsing fills for one operation only.
 */
#pragma once

#include <vector>

#include "game/answers/TAVResponse.h"
#include "game/data/battle/TAVWorldBossDamage.h"
#include "platform/engine/base/Ref.h"

/// Who has hurt the world boss most.
class TAVResponseWorldBoss : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int8_t m_op = 0;  ///< A TAVMsgWorldBoss::Op.
    // Stays 0, and the list below empty, unless m_op is BrowseRank.
    int32_t myDamage = 0;
    std::vector<engine::Ref<TAVWorldBossDamage>> damageList;
};
