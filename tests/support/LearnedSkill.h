#pragma once

#include "game/data/battle/TAVModelSkill.h"

/// A skill that a player or a pet has learned: `player->addSkill(learnedSkill(101));`
inline TAVModelSkill* learnedSkill(int32_t id, uint8_t level = 1) {
    auto* learned = engine::autoreleased(new TAVModelSkill);
    learned->m_skillID = id;
    learned->m_skillLevel = level;
    return learned;
}
