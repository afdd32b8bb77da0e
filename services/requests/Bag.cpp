#include "services/Progress.h"
#include "services/fights/Totals.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

constexpr int kBagChanged = 7;  // the reply
enum Operation { Use = 4 };

/// Types of items.
enum Food { Snack = 16, Fruit = 17, Syrup = 19 };

/// What a pet says to something from the bag; the player reads it.
struct Meal {
    bool isEaten;
    std::string text;
};

Meal heal(Pet& pet, int32_t hitPoints) {
    if (pet.wounds == 0) return {false, pet.name + "没有受伤。"};
    const int32_t healed = std::min(pet.wounds, hitPoints);
    pet.wounds -= healed;
    return {true, pet.name + "恢复了" + std::to_string(healed) + "点生命。"};
}

Meal teach(Pet& pet, int32_t experience, const Tables& tables) {
    if (pet.level >= kHighestLevelOfPets) return {false, pet.name + "已经满级了。"};
    learn(pet, experience, tables);
    return {true, pet.name + "得到了" + std::to_string(experience) + "点经验。"};
}

Meal raiseTalent(Pet& pet, int32_t talent) {
    constexpr int32_t kMostPerStar = 2400;
    const int32_t gained = std::min(talent, pet.quality * kMostPerStar - pet.talent);
    if (gained <= 0) return {false, pet.name + "的资质已经满了。"};
    pet.talent += gained;
    return {true, pet.name + "的资质提高了" + std::to_string(gained) + "点。"};
}

Meal strengthen(Pet& pet, const Tables::Row& fruit, const Tables& tables) {
    constexpr std::pair<const char*, int32_t Strength::*> kRaised[] = {
        {"速度", &Strength::speed},        {"生命", &Strength::hitPoints},
        {"物攻", &Strength::meleeAttack},  {"魔攻", &Strength::magicAttack},
        {"物防", &Strength::meleeDefence}, {"魔防", &Strength::magicDefence},
        {"命中", &Strength::hitRate},      {"暴击", &Strength::critical},
        {"闪避", &Strength::dodge},        {"坚韧", &Strength::resilience},
    };
    const auto& [name, value] = kRaised[fruit.number("value1") - 1];
    const int32_t gained =
        std::min(fruit.number("value2"), mostFromFruits(pet, tables).*value - pet.fruits.*value);
    if (gained <= 0) return {false, pet.name + "这种果子吃够了，等它再长大一些吧。"};
    pet.fruits.*value += gained;
    return {true, pet.name + "的" + name + "提高了" + std::to_string(gained) + "点。"};
}

Meal feed(Pet& pet, const Tables::Row& item, const Tables& tables) {
    switch (item.number("type")) {
        case Snack:
            return heal(pet, item.number("value2"));
        case Syrup:
            return teach(pet, item.number("value2"), tables);
        case Fruit:
            return item.number("value1") == 0 ? raiseTalent(pet, item.number("value2"))
                                              : strengthen(pet, item, tables);
        default:
            return {false, "宠物不吃这个。"};
    }
}

}  // namespace

/// So far, pets can be given something out of it.
void changeBag(const Request& request, Player& player, World& world, Reply& reply) {
    if (request.integer<int32_t>(1) != Use) throw Malformed("the bag can't do that yet");
    const auto slot = request.integer<int32_t>(2), item = request.integer<int32_t>(3);
    Player after = player;
    Pet& pet = petOf(after, request.integer<int32_t>(4));
    if (!useUp(after, slot, item, world)) return reply.fail(kBagChanged, "背包里已经没有这个了。");
    const int32_t level = pet.level;
    const Meal meal = feed(pet, world.tables.row("tbl_item", item), world.tables);
    if (!meal.isEaten) return reply.fail(kBagChanged, meal.text);

    const bool hasNewLevel = pet.level > level;
    const int32_t id = pet.id;
    become(player, std::move(after), world, reply);
    if (hasNewLevel) addNewLevelBanner(petOf(player, id), reply);
    ByteWriter& out = reply.succeed(kBagChanged);
    out.text(meal.text);
    out.byte(Use);
    out.integer(item);
}

}  // namespace services
