#pragma once

#include <optional>
#include <vector>

#include "services/Player.h"
#include "services/Tables.h"

namespace services {

inline constexpr int32_t kFirstBagSlot = 20;  ///< Items in lower slots are worn.

/// What an item, a skill or a buff raises. resources/tables/README.md lists the kinds: an odd one raises a
/// value by an amount, and the next even one raises the same value by a share in 1/10000.
struct Power {
    int32_t kind = 0;
    int32_t value = 0;
};

/// Adds the powers to a strength. Shares are taken of `strength`, before the amounts are added.
Strength raised(const Strength& strength, const std::vector<Power>& powers);

/// The row of a skill at its level. Throws beyond the last level.
Tables::Row skillRow(const Skill& skill, const Tables& tables);
/// The same, but nothing beyond the last level.
std::optional<Tables::Row> findSkill(const Skill& skill, const Tables& tables);

/// The skills that players choose to use in a fight. The others always work.
std::vector<Skill> activeSkills(const std::vector<Skill>& skills, const Tables& tables);
/// What a player or a pet uses by itself: four skills in their order, 0 for a place that is free.
template <class Owner>
std::vector<int32_t> automaticSkills(const Owner& owner, const Tables& tables) {
    std::vector<int32_t> skills = owner.automaticSkills;
    if (skills.empty())
        for (const Skill& skill : activeSkills(owner.skills, tables)) skills.push_back(skill.id);
    skills.resize(Pet::kAutomaticSkills);
    return skills;
}

// How strong players and pets are in all. First come the skills that always work, then a player's clothes,
// then blessings, which raise the sum. Clients show the same numbers.
Strength totalOf(const Player& player, const Tables& tables);
Strength totalOf(const Pet& pet, const Player& owner, const Tables& tables);
/// How much of its strength a pet can gain by eating fruits. It grows with the level.
Strength mostFromFruits(const Pet& pet, const Tables& tables);

}  // namespace services
