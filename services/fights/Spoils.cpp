/*
 * Turns the state of a fight into lasting changes of a player. Both the rewards and the count for
 * missions start from one list of monsters: those in `beaten` and those on the field that no
 * longer stand. Rewards are first collected in a `Gains`, without touching the player, and then
 * booked by takeSpoils. Pets are matched to fighters by owner and id.
 */
#include "services/fights/Spoils.h"

#include <algorithm>

#include "services/Records.h"
#include "services/World.h"

namespace services {

namespace {

std::vector<Fighter> monstersOf(const Fight& fight) {
    std::vector<Fighter> monsters = fight.beaten;
    for (const auto& [place, fighter] : fight.field)
        if (fighter.kind == Fighter::Monster && !fighter.stands()) monsters.push_back(fighter);
    return monsters;
}

/// The first level takes three fights and later ones take ten, each with two usual monsters of the player's
/// level. Monsters with more hit points give more.
int32_t experienceFrom(const Fighter& monster, const Tables& tables) {
    constexpr int32_t kMonsters = 2;
    // Level 1 gives 3 fights, level 4 gives 9, and from level 5 on the limit of 10 holds.
    const int32_t fights = std::min(10, 1 + 2 * monster.level);
    // At level 1, a monster whose character has 100 hit points gives a sixth of that level's
    // experience, plus 1. The 1 keeps the result above zero when the division rounds down to
    // nothing.
    return experienceOfLevel(monster.level, tables) * monster.character.hitPoints /
               (100 * kMonsters * fights) +
           1;
}

Pet* findPet(Player& player, const Fighter& fighter) {
    if (fighter.kind != Fighter::Pet || fighter.owner != player.id) return nullptr;
    const auto pet = std::ranges::find(player.pets, fighter.id, &Pet::id);
    // This points into `player.pets`, so it holds only until that vector changes.
    return pet == player.pets.end() ? nullptr : &*pet;
}

}  // namespace

Gains spoilsOf(const Fight& fight, const Tables& tables, const Dice& dice) {
    return spoilsOf(monstersOf(fight), tables, dice);
}

Gains spoilsOf(const std::vector<Fighter>& monsters, const Tables& tables, const Dice& dice) {
    Gains gains;
    for (const Fighter& monster : monsters) {
        if (monster.hasEscaped) continue;
        gains.experience += experienceFrom(monster, tables);
        gains.silver += 2 + monster.level;
        for (const pack::Monster::Gift& gift : monster.character.gifts) {
            if (dice(100) >= gift.chance) continue;
            // Equal gifts share one entry, so two monsters that drop the same item give a count of
            // 2.
            const auto same = std::ranges::find(gains.items, gift.item, &Goods::id);
            if (same == gains.items.end())
                gains.items.push_back({.id = gift.item, .count = 1});
            else
                same->count++;
        }
    }
    return gains;
}

void takeSpoils(Player& player, Gains& gains, const World& world) {
    // Each entry is exchanged by itself, so one that fails doesn't hold back the others. What
    // stays in `gains` is what the caller can report as received.
    std::erase_if(gains.items, [&](const Goods& goods) { return !exchange(player, {}, {goods}, world); });
    earn(player.silver, gains.silver);
    learn(player, gains.experience, world);
}

void teachPets(Player& player, const Fight& fight, int32_t experience, const World& world) {
    // Only pets on the field learn, even fallen ones; those on the bench don't.
    for (const auto& [place, fighter] : fight.field)
        if (Pet* pet = findPet(player, fighter)) learn(*pet, experience, world);
}

void countBeaten(Player& player, const Fight& fight, const World& world) {
    const std::vector<Fighter> monsters = monstersOf(fight);
    countTargets(player, world, pack::Mission::Target::Defeat,
                 [&](const pack::Mission::Target& target, int32_t before) {
                     const auto beaten = std::ranges::count_if(
                         monsters, [&](const Fighter& monster) { return monster.character.id == target.id; });
                     return before + static_cast<int32_t>(beaten);
                 });
}

void keepWounds(Player& player, const Fight& fight) {
    if (fight.isDuel) return;
    const auto keep = [&player](const Fighter& fighter) {
        if (fighter.kind == Fighter::OfPlayer && fighter.id == player.id)
            player.hitPoints = fighter.hitPoints;
        // A player keeps the points left, but a pet keeps the points missing: 120 left of 500 are
        // 380 wounds.
        if (Pet* pet = findPet(player, fighter)) pet->wounds = fighter.strength.hitPoints - fighter.hitPoints;
    };
    for (const auto& [place, fighter] : fight.field) keep(fighter);
    std::ranges::for_each(fight.bench, keep);
}

}  // namespace services
