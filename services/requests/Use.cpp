/*
 * Applies one item to the player: use reads the item's table row and picks a function by its type,
 * which changes the player in place and answers with an Outcome, whose text tells either the gain
 * or why nothing was used. The columns value1 and value2 mean something different for each type,
 * from a formula to an amount of energy or a key. A refusal doesn't promise an unchanged player,
 * as eat has by then called regainEnergy and open may have spent a key.
 */
#include "services/requests/Use.h"

#include <algorithm>

#include "services/Pets.h"
#include "services/Progress.h"
#include "services/Random.h"
#include "services/fights/Totals.h"

namespace services {

namespace {

/// Types of items.
enum Type {
    Blueprint = 30,
    Food = 31,
    Remedy = 32,
    Book = 33,
    Parcel = 34,
    Candle = 35,
    Egg = 36,
    Chest = 54
};

Outcome study(const Tables::Row& blueprint, Player& player, const Tables& tables) {
    constexpr size_t kMostFormulas = 100;
    // The item's value1 gives the formula, and the formula's row gives the product, whose name the
    // player reads at the end.
    const int32_t formula = blueprint.number("value1");
    const int32_t product = tables.row("tbl_item_formula", formula).number("itemId");
    if (std::ranges::count(player.formulas, formula) > 0) return {false, "这张图纸你已经会了。"};
    if (player.formulas.size() >= kMostFormulas) return {false, "记不下更多图纸了。"};
    player.formulas.push_back(formula);
    return {true, "学会了锻造" + tables.row("tbl_item", product).text("name") + "。"};
}

Outcome eat(const Tables::Row& food, Player& player, const World& world) {
    // This has to run before the gap to the cap is measured. With a cap of 100 and an energy of
    // 90, food worth 30 gives 10.
    regainEnergy(player, world);
    const int32_t gained = std::min(food.number("value2"), world.constants.mostEnergy() - player.energy);
    if (gained <= 0) return {false, "活力已经是满的了。"};
    player.energy += gained;
    return {true, "恢复了" + std::to_string(gained) + "点活力。"};
}

Outcome heal(Player& player, int32_t hitPoints, const Tables& tables) {
    // A player at 0 hit points is turned away first, so healing can't revive him.
    if (player.hitPoints <= 0) return {false, "先醒过来，再吃东西吧。"};
    const int32_t healed = std::min(hitPoints, totalOf(player, tables).hitPoints - player.hitPoints);
    if (healed <= 0) return {false, "你没有受伤。"};
    player.hitPoints += healed;
    return {true, "恢复了" + std::to_string(healed) + "点生命。"};
}

// wounds counts lost points, and each pet is relieved of the full amount: 50 turns wounds of 30
// and 80 into 0 and 30. A player without pets is refused too, as all_of is true for an empty list.
Outcome healPets(Player& player, int32_t hitPoints) {
    if (std::ranges::all_of(player.pets, [](const Pet& pet) { return pet.wounds == 0; }))
        return {false, "宠物们都没有受伤。"};
    for (Pet& pet : player.pets) pet.wounds = std::max(0, pet.wounds - hitPoints);
    return {true, "宠物们分着吃完，又精神起来了。"};
}

Outcome take(const Tables::Row& remedy, Player& player, const Tables& tables) {
    const int32_t value = remedy.number("value2");
    switch (remedy.number("value1")) {
        case HitPoints:
            return heal(player, value, tables);
        case HitPointsOfPets:
            return healPets(player, value);
        case Fame:
            earn(player.fame, value);
            return {true, "获得：声望" + std::to_string(value)};
        default:
            return {false, "它好像没有什么用。"};
    }
}

/// What can be in a container. Each thing is there as often as its share says. Things for other jobs are left
/// out.
std::vector<Tables::Row> drawsFrom(int32_t container, const Player& player, const Tables& tables) {
    std::vector<Tables::Row> draws;
    for (const Tables::Row& thing : tables.rows("tbl_item_content", container)) {
        const int32_t item = thing.number("itemID");
        // Item 0 is paid out as silver by open, so it has no row to look up and suits every job.
        const int32_t job = item == 0 ? 0 : tables.row("tbl_item", item).number("reqJob");
        if (job != 0 && job != player.job) continue;
        for (int32_t share = thing.number("share"); share > 0; share--) draws.push_back(thing);
    }
    return draws;
}

/// What is in a bound container is bound, too, whatever key opens it.
Outcome open(const Tables::Row& container, bool isBound, Player& player, const World& world) {
    // Only a chest can ask for a key; 0 means that it opens without one.
    const int32_t key = container.number("type") == Chest ? container.number("value2") : 0;
    if (key != 0 && !exchange(player, {{.id = key, .count = 1}}, {}, world))
        return {false, "没有" + world.tables.row("tbl_item", key).text("name") + "，打不开。"};
    const std::vector<Tables::Row> draws = drawsFrom(container.number("id"), player, world.tables);
    // One slot is required if any possible draw is an item, even when the roll then gives silver.
    // Checking before the roll keeps the refusal independent of what is drawn.
    const bool holdsThings =
        std::ranges::any_of(draws, [](const Tables::Row& draw) { return draw.number("itemID") != 0; });
    if (const std::string reason = obstacleToDraw(holdsThings ? 1 : 0, player); !reason.empty())
        return {false, reason};
    const Tables::Row thing = draws.at(static_cast<size_t>(roll(static_cast<int>(draws.size()))));
    const int32_t item = thing.number("itemID"), count = thing.number("count");
    if (item == 0) {
        earn(player.silver, count);
        return {true, textOf({.silver = count}, world.tables)};
    }
    if (!putInBag(player, {.id = item, .count = count, .isBound = isBound}, world))
        throw std::logic_error("what is drawn needs more than a slot");
    return {true, textOf({.items = {{item, count}}}, world.tables)};
}

/// Only one candle of a group can burn. A stronger one takes the place of a weaker one.
Outcome light(const Tables::Row& candle, Player& player, const Tables& tables) {
    constexpr int64_t kMinute = 60'000;
    const Tables::Row buff = tables.row("tbl_buff_model", candle.number("value1"));
    const auto burning = std::ranges::find_if(player.blessings, [&](const Blessing& blessing) {
        return tables.row("tbl_buff_model", blessing.buff).number("groupId") == buff.number("groupId");
    });
    if (burning != player.blessings.end()) {
        // An equal level is refused as well, before anything is erased. When a stronger candle
        // wins, the remaining time of the weaker one is lost.
        if (tables.row("tbl_buff_model", burning->buff).number("level") >= buff.number("level"))
            return {false, "已经有一支这样的蜡烛点着了。"};
        player.blessings.erase(burning);
    }
    player.blessings.push_back({.buff = buff.number("id"), .end = now() + buff.number("deadline") * kMinute});
    return {true, buff.text("name") + "亮起来了，" + buff.text("desc") + "。"};
}

Outcome hatch(const Tables::Row& egg, Player& player, const World& world) {
    Pet pet = newPet(egg.number("value1"), 1, world.tables);
    // The name is copied first because pet is moved from in the next step.
    const std::string name = pet.name;
    if (!takeIn(player, std::move(pet), world)) return {false, kNoRoomForPets};
    return {true, name + "从蛋里钻出来了！"};
}

}  // namespace

Outcome use(const Item& item, Player& player, const World& world) {
    const Tables::Row row = world.tables.row("tbl_item", item.id);
    switch (row.number("type")) {
        case Blueprint:
            return study(row, player, world.tables);
        case Food:
            return eat(row, player, world);
        case Remedy:
            return take(row, player, world.tables);
        case Book:
            return {false, "学技能的时候会用到它。"};
        case Parcel:
        case Chest:
            return open(row, item.isBound, player, world);
        case Candle:
            return light(row, player, world.tables);
        case Egg:
            return hatch(row, player, world);
        default:
            return {false, "它现在派不上用场。"};
    }
}

}  // namespace services
