/*
 * Applies one item to one pet. feed() picks the effect by the item's type and its value1: healing,
 * experience, talent or a lasting gain in strength. Each effect returns whether it worked and the
 * text for the player, and a refused one leaves the pet unchanged.
 */
#include "services/Progress.h"
#include "services/fights/Totals.h"
#include "services/requests/Use.h"

namespace services {

namespace {

constexpr const char* kNoFood = "宠物不吃这个。";

/// Types of items. A treat is for all pets together, but can also be given to one.
enum Food { Snack = 16, Fruit = 17, Syrup = 19, Treat = 32 };

Outcome heal(Pet& pet, int32_t hitPoints) {
    if (pet.wounds == 0) return {false, pet.name + "没有受伤。"};
    // No more is healed than is missing: 30 wounds and a snack of 50 give 30, and the text says
    // 30.
    const int32_t healed = std::min(pet.wounds, hitPoints);
    pet.wounds -= healed;
    return {true, pet.name + "恢复了" + std::to_string(healed) + "点生命。"};
}

Outcome teach(Pet& pet, int32_t experience, const World& world) {
    if (pet.level >= world.constants.highestLevelOfPets()) return {false, pet.name + "已经满级了。"};
    learn(pet, experience, world);
    return {true, pet.name + "得到了" + std::to_string(experience) + "点经验。"};
}

Outcome raiseTalent(Pet& pet, int32_t talent) {
    constexpr int32_t kMostPerStar = 2400;
    // Quality 3 allows 7200. At 7100 a fruit of 200 adds only 100, and at 7200 or above it is
    // refused.
    const int32_t gained = std::min(talent, pet.quality * kMostPerStar - pet.talent);
    if (gained <= 0) return {false, pet.name + "的资质已经满了。"};
    pet.talent += gained;
    return {true, pet.name + "的资质提高" + std::to_string(gained) + "点。"};
}

Outcome strengthen(Pet& pet, const Tables::Row& fruit, const Tables& tables) {
    constexpr std::pair<const char*, int32_t Strength::*> kRaised[] = {
        {"速度", &Strength::speed},        {"生命", &Strength::hitPoints},
        {"物攻", &Strength::meleeAttack},  {"魔攻", &Strength::magicAttack},
        {"物防", &Strength::meleeDefence}, {"魔防", &Strength::magicDefence},
        {"命中", &Strength::hitRate},      {"暴击", &Strength::critical},
        {"闪避", &Strength::dodge},        {"坚韧", &Strength::resilience},
    };
    // value1 counts from 1, so 3 is melee attack. A 0 never gets here, because feed() takes it for
    // talent.
    const auto& [name, value] = kRaised[fruit.number("value1") - 1];
    const int32_t gained =
        std::min(fruit.number("value2"), mostFromFruits(pet, tables).*value - pet.fruits.*value);
    if (gained <= 0) return {false, pet.name + "这种果子吃够了，等它再长大一些吧。"};
    pet.fruits.*value += gained;
    return {true, pet.name + "的" + name + "提高" + std::to_string(gained) + "点。"};
}

}  // namespace

Outcome feed(Pet& pet, const Tables::Row& item, const World& world) {
    switch (item.number("type")) {
        case Treat:
            // Only a treat that restores hit points suits a single pet; it then heals just like a
            // snack.
            if (item.number("value1") != HitPointsOfPets) return {false, kNoFood};
            [[fallthrough]];
        case Snack:
            return heal(pet, item.number("value2"));
        case Syrup:
            return teach(pet, item.number("value2"), world);
        case Fruit:
            return item.number("value1") == 0 ? raiseTalent(pet, item.number("value2"))
                                              : strengthen(pet, item, world.tables);
        default:
            return {false, kNoFood};
    }
}

}  // namespace services
