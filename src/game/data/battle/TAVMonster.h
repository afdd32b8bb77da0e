#pragma once

#include "game/data/player/TAVModel.h"

/// A monster as the server describes it. The client uses this class only for hired helpers.
class TAVMonster : public TAVModel {
public:
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    int32_t m_modelID = 0;
    int32_t m_hpMax = 0;
    int32_t m_mpMax = 0;
    int32_t m_atkMelee = 0;
    int32_t m_atkRange = 0;
    int32_t m_atkMagic = 0;
    int32_t m_dodge = 0;
    int32_t m_hitSpeed = 0;
    int32_t m_criticalMelee = 0;
    int32_t m_criticalMagic = 0;
    int32_t m_armor = 0;
    int32_t m_rstMagic = 0;
    int32_t m_defMelee = 0;
    int32_t m_defRange = 0;
    int32_t m_defMagic = 0;
    int32_t m_hitratePhysical = 0;
    int32_t m_hitrateMagic = 0;
    int32_t m_ai = 0;
    int32_t m_petID = 0;
    int32_t m_rewardMoney = 0;
    int32_t m_rewardExp = 0;
    std::string m_info;
};
