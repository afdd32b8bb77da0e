#pragma once

#include <optional>
#include <vector>

#include "services/Player.h"
#include "services/Tables.h"

namespace services {

inline constexpr int32_t kFirstBagSlot = 20;  ///< What lies in the slots before it is worn.

/// What an item, a skill or a buff raises, as resources/tables/README.md numbers it: an odd kind by an
/// amount, the even one behind it by a share in 1/10000.
struct Power {
    int32_t kind = 0;
    int32_t value = 0;
};

/// Shares are those of the strength as it was.
Strength raised(const Strength& strength, const std::vector<Power>& powers);

/// The row of a skill on its level.
Tables::Row skillRow(const Skill& skill, const Tables& tables);
/// The same; none beyond the last level.
std::optional<Tables::Row> findSkill(const Skill& skill, const Tables& tables);

/// Those that one chooses to use.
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

// How strong players and pets are in all. What they always do raises what they are, clothes add to that, and
// blessings raise it all. Their clients show the same.
Strength totalOf(const Player& player, const Tables& tables);
Strength totalOf(const Pet& pet, const Player& owner, const Tables& tables);
/// How much of its strength a pet can gain by eating fruits. It grows with the level.
Strength mostFromFruits(const Pet& pet, const Tables& tables);

}  // namespace services
