/*
 * Works out the final strength of players and pets from their base values and from everything that
 * raises them. Skills, clothes and blessings are each turned into a list of powers, and `raised`
 * applies one such list to a strength. The totals chain these calls, so each stage builds on the
 * result of the one before. A pet's base values first go through growth by level, a share for
 * quality, talent and fruits. Nothing is cached: each call reads the tables again.
 */
#include "services/fights/Totals.h"

#include <algorithm>
#include <map>
#include <stdexcept>

namespace services {

namespace {

// A share of 10000 leaves a value as it is; 500 more raise it by 5%.
constexpr int32_t kWhole = 10000;

struct Raised {
    int32_t kind;  ///< By an amount; the next kind raises it by a share.
    int32_t Strength::*value;
};
// Kinds run in pairs, so only the odd one is listed. A kind outside 1 to 20, such as the 0 of an
// empty column, matches no entry and raises nothing.
constexpr Raised kRaised[] = {
    {1, &Strength::meleeAttack},  {3, &Strength::magicAttack}, {5, &Strength::meleeDefence},
    {7, &Strength::magicDefence}, {9, &Strength::hitPoints},   {11, &Strength::critical},
    {13, &Strength::dodge},       {15, &Strength::hitRate},    {17, &Strength::resilience},
    {19, &Strength::speed},
};

// Sums are made in 64 bits and cut to 0..INT32_MAX only here, so that a large product can't wrap
// around.
int32_t clamped(int64_t value) {
    return static_cast<int32_t>(std::clamp<int64_t>(value, 0, INT32_MAX));
}

bool isAlwaysAtWork(const Tables::Row& skill) {
    constexpr int32_t kAlways = 2;
    return skill.number("type") == kAlways;
}

Power powerOf(const Tables::Row& buff) {
    return {buff.number("power"), buff.number("powerValue")};
}

std::vector<Power> powersOf(const std::vector<Skill>& skills, const Tables& tables) {
    std::vector<Power> powers;
    for (const Skill& skill : skills) {
        const Tables::Row row = skillRow(skill, tables);
        if (!isAlwaysAtWork(row)) continue;
        // A 0 means that the column names no buff. Any other number has to be in the table of
        // buffs.
        for (const char* column : {"buff1", "buff2"})
            if (const int32_t buff = row.number(column))
                powers.push_back(powerOf(tables.row("tbl_buff_model", buff)));
    }
    return powers;
}

/// A blessing that isn't in the tables any more does nothing.
std::vector<Power> powersOf(const std::vector<Blessing>& blessings, const Tables& tables) {
    std::vector<Power> powers;
    for (const Blessing& blessing : blessings)
        for (const Tables::Row& row : tables.rows("tbl_buff_model", blessing.buff))
            powers.push_back(powerOf(row));
    return powers;
}

// An item's row holds three pairs of kind and value. Gems are rows of the same table, so they are
// read in the same way.
void addPowers(const Tables::Row& item, std::vector<Power>& powers) {
    powers.push_back({item.number("value1"), item.number("value2")});
    powers.push_back({item.number("value3"), item.number("value4")});
    powers.push_back({item.number("value5"), item.number("value6")});
}

void addImprovement(const Item& item, const Tables::Row& row, const Tables& tables,
                    std::vector<Power>& powers) {
    if (item.improvement == 0 || row.number("improveID") == 0) return;
    const Tables::Row improvement = tables.row("tbl_item_improve", row.number("improveID"));
    // Improvement beyond the row's maximum counts as the maximum: level 7 with a maximum of 5 and
    // a value of 12 gives 60.
    const int32_t level = std::min(item.improvement, improvement.number("maxImproveLevel"));
    for (const std::string number : {"1", "2", "3"})
        powers.push_back(
            {improvement.number("power" + number), level * improvement.number("powerValue" + number)});
}

/// Clothes only raise by amounts.
std::vector<Power> powersOfClothes(const std::vector<Item>& items, const Tables& tables) {
    std::vector<Power> powers;
    std::map<int32_t, int> piecesOfSets;
    for (const Item& item : items) {
        if (item.slot >= kFirstBagSlot) continue;
        const Tables::Row row = tables.row("tbl_item", item.id);
        addPowers(row, powers);
        addImprovement(item, row, tables, powers);
        for (const int32_t gem : item.gems)
            if (gem > 0) addPowers(tables.row("tbl_item", gem), powers);
        // Pieces are counted per worn item, so two copies of one item count as two.
        if (const int32_t set = row.number("itemSet")) piecesOfSets[set]++;
    }
    for (const auto& [set, pieces] : piecesOfSets)
        for (const Tables::Row& row : tables.rows("tbl_item_set", set))
            if (row.number("count") <= pieces)
                powers.push_back({row.number("power"), row.number("powerValue")});
    // This runs last, so that it also drops the shares that come from improvements, gems and sets.
    // Blessings keep theirs, as they are collected elsewhere.
    std::erase_if(powers, [](const Power& power) { return power.kind % 2 == 0; });
    return powers;
}

/// Pets grow faster with every ten levels.
int64_t grown(int32_t base, int32_t level) {
    constexpr int64_t kQuarters = 4;
    // Holds the factor reached at the end of the decades already passed. For base 100 at level 25
    // it goes from 10 to 55 at level 10 and to 130 at level 20; five more levels at a full base
    // each make 1300 + 500 = 1800.
    int64_t tenths = 10;  // of the base, at level 1
    int64_t value = 0;
    for (int32_t decade = 0; level > 1; decade++) {
        // The first decade starts at level 1 and so has only nine steps; the later ones have ten.
        const int32_t first = decade == 0 ? 1 : 10 * decade;
        const int64_t levels = std::min(level, 10 * (decade + 1)) - first;
        const int64_t quartersPerLevel = 2 + decade;
        value = base * tenths / 10 + levels * base * quartersPerLevel / kQuarters;
        if (level <= 10 * (decade + 1)) return value;
        // Only full decades get here, and for them the division leaves no remainder. A decade that
        // isn't finished has returned above.
        tenths += levels * quartersPerLevel * 10 / kQuarters;
    }
    return base;
}

/// In percent, by quality and by how often a pet has grown up.
int32_t shareOfQuality(int32_t quality, int32_t grownUp) {
    constexpr int32_t kShares[] = {70, 30, 30, 30, 40, 40, 40, 40, 50, 52,
                                   54, 56, 60, 62, 64, 66, 70, 72, 74, 76};
    constexpr int32_t kSteps = 4;  // of each quality
    // Quality 2, grown up once, is place 5 and gives 40%. A negative place becomes a huge one in
    // this cast, so the one comparison below catches both ends and falls back to the first share.
    const auto at = static_cast<size_t>((quality - 1) * kSteps + grownUp);
    return kShares[at < std::size(kShares) ? at : 0];
}

// These values follow the level through `grown`, while those in kRates stay as they are. Both
// lists also decide which limit holds for fruits.
constexpr int32_t Strength::*kGrowing[] = {&Strength::hitPoints,    &Strength::speed,
                                           &Strength::meleeAttack,  &Strength::magicAttack,
                                           &Strength::meleeDefence, &Strength::magicDefence};
constexpr int32_t Strength::*kRates[] = {&Strength::hitRate, &Strength::dodge, &Strength::critical,
                                         &Strength::resilience};

/// What its level has made of its strength; rates don't grow.
Strength grownStrength(const Pet& pet, const Tables& tables) {
    const int32_t share =
        shareOfQuality(pet.quality, tables.row("tbl_pet_model", pet.model).number("rLevel"));
    Strength strength = pet.strength;
    for (int32_t Strength::*value : kGrowing)
        strength.*value = clamped(grown(pet.strength.*value, pet.level) * share / 100);
    return strength;
}

}  // namespace

std::optional<Tables::Row> findSkill(const Skill& skill, const Tables& tables) {
    for (const Tables::Row& row : tables.rows("tbl_skill", skill.id))
        if (row.number("level") == skill.level) return row;
    return std::nullopt;
}

Tables::Row skillRow(const Skill& skill, const Tables& tables) {
    if (const auto row = findSkill(skill, tables)) return *row;
    throw std::out_of_range("skill " + std::to_string(skill.id) + " has no level " +
                            std::to_string(skill.level));
}

std::vector<Skill> activeSkills(const std::vector<Skill>& skills, const Tables& tables) {
    std::vector<Skill> active = skills;
    // Throws, as skillRow does, if a skill has a level that the table lacks.
    std::erase_if(active, [&](const Skill& skill) { return isAlwaysAtWork(skillRow(skill, tables)); });
    return active;
}

Strength raised(const Strength& strength, const std::vector<Power>& powers) {
    Strength total = strength;
    for (const Raised& raised : kRaised) {
        int64_t amount = 0;
        // Shares of one kind add up and don't multiply each other. A value of 200 with 500 of
        // share and an amount of 30 becomes 210 + 30 = 240.
        int64_t share = kWhole;
        for (const Power& power : powers) {
            if (power.kind == raised.kind) amount += power.value;
            if (power.kind == raised.kind + 1) share += power.value;
        }
        // Reads from `strength` and writes to `total`, which began as a copy, so values without a
        // kind pass through unchanged.
        total.*raised.value = clamped(strength.*raised.value * share / kWhole + amount);
    }
    return total;
}

Strength totalOf(const Player& player, const Tables& tables) {
    const Strength own = raised(player.strength, powersOf(player.skills, tables));
    const Strength dressed = raised(own, powersOfClothes(player.items, tables));
    // The share of a blessing covers the clothes, too: 200 of its own and 50 from clothes become
    // 275 with 1000 of share.
    return raised(dressed, powersOf(player.blessings, tables));
}

Strength totalOf(const Pet& pet, const Player& owner, const Tables& tables) {
    constexpr int64_t kWholeTalent = 16000;
    Strength strength = grownStrength(pet, tables);
    const Strength most = mostFromFruits(pet, tables);
    for (int32_t Strength::*value : kGrowing)
        strength.*value = clamped(strength.*value + int64_t{pet.talent} * (strength.*value) / kWholeTalent +
                                  std::min(pet.fruits.*value, most.*value));
    for (int32_t Strength::*value : kRates) strength.*value += std::min(pet.fruits.*value, most.*value);
    return raised(raised(strength, powersOf(pet.skills, tables)), powersOf(owner.blessings, tables));
}

Strength mostFromFruits(const Pet& pet, const Tables& tables) {
    constexpr int32_t kPart = 8, kRatePerLevel = 8;
    // Starts from the grown strength before talent, so talent doesn't widen the limit.
    Strength most = grownStrength(pet, tables);
    for (int32_t Strength::*value : kGrowing) most.*value /= kPart;
    // Rates have a limit by level alone: 200 at level 25.
    for (int32_t Strength::*value : kRates) most.*value = pet.level * kRatePerLevel;
    return most;
}

}  // namespace services
