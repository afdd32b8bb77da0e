#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "tools/pack/References.h"

namespace pack {

/// One thing that the player must be or have done. The numbers are those of the game's data files.
struct Condition {
    enum Subject { Level = 1, Job = 5, MissionCompleted = 80, MissionAccepted = 81 };
    enum Comparison { Equal = 1, AtMost, AtLeast, Below, Above, Different };

    Subject subject;
    Comparison comparison;
    int32_t value;

    /// The player has a level, a job, and the operations hasCompleted(mission) and hasAccepted(mission).
    bool isMetBy(const auto& player) const {
        switch (subject) {
            case Level:
                return compares(player.level);
            case Job:
                return compares(player.job);
            case MissionCompleted:
                return player.hasCompleted(value);
            case MissionAccepted:
                return player.hasAccepted(value);
        }
        return false;
    }

private:
    bool compares(int32_t actual) const;
};

/// What the player must be or have done for something to happen. It happens when all conditions of one set
/// are met, and always when there are no sets.
struct Conditions {
    std::vector<std::vector<Condition>> sets;

    bool areMetBy(const auto& player) const {
        for (const std::vector<Condition>& set : sets) {
            bool all = true;
            for (const Condition& condition : set) all = all && condition.isMetBy(player);
            if (all) return true;
        }
        return sets.empty();
    }
    std::string bytes() const;
};

/// Reads the rest of a line as conditions on the player:
///
///     level >= 5 and mission 3 completed or job = 2
///
/// "and" binds more tightly than "or". A mission is "completed" or "accepted"; a number is compared with =,
/// !=, <, <=, > or >=.
Conditions readConditions(SourceLine& line, References& references);

}  // namespace pack
