#pragma once

#include <cstdint>

/// The kinds of bonus that items, gems, sets, buffs and passive skills carry. An odd number adds an amount.
/// The even number after it adds a share of the base, in 1/10000.
namespace TAVPowerType {

enum : int16_t {
    AtkMelee = 1,
    AtkMeleePercent = 2,
    AtkMagic = 3,
    AtkMagicPercent = 4,
    DefMelee = 5,
    DefMeleePercent = 6,
    DefMagic = 7,
    DefMagicPercent = 8,
    HpMax = 9,
    HpMaxPercent = 10,
    Critical = 11,
    CriticalPercent = 12,
    Dodge = 13,
    DodgePercent = 14,
    HitRate = 15,
    HitRatePercent = 16,
    Resilience = 17,
    ResiliencePercent = 18,
    Speed = 19,
    SpeedPercent = 20,
    // Both attacks. Here the even number is the amount.
    Atk = 28,
    AtkPercent = 29,
};

}  // namespace TAVPowerType
