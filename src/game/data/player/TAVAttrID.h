#pragma once

#include <cstdint>

/// The attributes of a creature, for `TAVModel::get`, `set` and `add`. The server uses the same numbers.
///
/// Rates (dodge, resilience, critical, hit rate) are in 1/10000. Each combat attribute has two ids: the odd
/// one is the total with all bonuses, the next one is the base.
namespace TAVAttrID {

enum : int32_t {
    Level = 1,
    Exp = 2,
    ExpMax = 3,  ///< Experience at which the next level is reached.
    Sex = 4,     ///< 1 female.
    Job = 5,
    Money1 = 6,
    Money2 = 7,
    Money3 = 8,
    GridX = 10,
    GridY = 11,
    RebornMap = 12,
    AtkType = 13,

    // Combat
    Hp = 14,
    HpMax = 15,
    BaseHpMax = 16,
    Speed = 17,
    BaseSpeed = 18,
    Dodge = 19,
    BaseDodge = 20,
    Resilience = 21,
    BaseResilience = 22,
    AtkMelee = 23,
    BaseAtkMelee = 24,
    AtkMagic = 25,
    BaseAtkMagic = 26,
    DefMelee = 27,
    BaseDefMelee = 28,
    DefMagic = 29,
    BaseDefMagic = 30,
    Critical = 31,
    BaseCritical = 32,
    HitRate = 33,
    BaseHitRate = 34,

    // The own player
    BuyEnergyCount = 35,  ///< Purchases made today.
    Mode = 36,
    PKWinCount = 37,
    LoginRewardDay = 38,  ///< The day reached. GetLoginRewardDay: the day whose reward was taken.
    GetLoginRewardDay = 39,
    LadderRank = 40,
    Fame = 42,
    GPoints = 43,  ///< Guild points.
    MainBattlePet = 44,
    Talent = 45,
    Energy = 46,
    VipLevel = 47,
    VipDayReward = 48,  ///< Can only be written.
    Devote = 49,
    TotalRecharge = 50,  ///< Can only be written.
    AddStatus = 51,      ///< A buff or debuff begins. This and RemoveStatus come only in battles.
    RemoveStatus = 52,
    WikiCount = 54,
    GetRewardWikiCount = 55,
    DonateCount = 56,
    GetRewardDonateCount = 57,
    PayBonusRewardDay = 58,
    EnableBonusReward = 59,
    VipExpireLevel = 60,   ///< The temporary VIP level.
    CompleteMission = 80,  ///< Can only be written: the id of a mission that is complete now.
    MaxPetCount = 82,
    BagGridCount = 83,

    // Pets. Talent, Fruit and MaxFruit have the same order; Talent has only the first six attributes.
    RebornSkill1 = 84,
    RebornSkill2 = 85,
    TalentHpMax = 86,  ///< What the talent adds.
    TalentSpeed = 87,
    TalentAtkMelee = 88,
    TalentAtkMagic = 89,
    TalentDefMelee = 90,
    TalentDefMagic = 91,
    FruitHpMax = 92,  ///< What eaten fruits add.
    FruitSpeed = 93,
    FruitAtkMelee = 94,
    FruitAtkMagic = 95,
    FruitDefMelee = 96,
    FruitDefMagic = 97,
    FruitHitRate = 98,
    FruitDodge = 99,
    FruitCritical = 100,
    FruitResilience = 101,
    MaxFruitHpMax = 102,  ///< The most that fruits can add.
    MaxFruitSpeed = 103,
    MaxFruitAtkMelee = 104,
    MaxFruitAtkMagic = 105,
    MaxFruitDefMelee = 106,
    MaxFruitDefMagic = 107,
    MaxFruitHitRate = 108,
    MaxFruitDodge = 109,
    MaxFruitCritical = 110,
    MaxFruitResilience = 111,
};

}  // namespace TAVAttrID
