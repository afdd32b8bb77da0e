#pragma once

#include <functional>
#include <vector>

namespace services {

// Where fighters stand: side 1 has the places 0 to 9, side 2 has 10 to 19. Two who follow each other, from an
// even place on, stand in a row; five rows make a side.

constexpr int kPlaces = 20;

constexpr int sideOf(int place) {
    return place < kPlaces / 2 ? 1 : 2;
}

/// Players stand in the back rows, and their pets before them.
constexpr int placeOfPet(int owner) {
    return sideOf(owner) == 1 ? owner + 1 : owner - 1;
}

/// Whom something can be done to. The numbers are those of the column "range" in tbl_skill.
struct Range {
    enum Kind { Oneself = 1, OwnSide = 2, OtherSide = 3 };

    int code;

    Kind kind() const;
    /// What the markers on the field show: the places that are hit when it's aimed at `target`.
    std::vector<int> places(int actor, int target) const;
};
constexpr Range kOneEnemy{19};

/// The place on a side that is nearest to `wanted` and suits; -1 when none does.
int nearestPlace(int side, int wanted, const std::function<bool(int)>& suits);

}  // namespace services
