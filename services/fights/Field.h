#pragma once

#include <functional>
#include <vector>

namespace services {

// Where fighters stand: side 1 has the places 0 to 9, side 2 has 10 to 19. Each side has five rows of two
// places: 0 and 1, 2 and 3, and so on.

constexpr int kPlaces = 20;

constexpr int sideOf(int place) {
    return place < kPlaces / 2 ? 1 : 2;
}

/// Players stand at the back, and each has his pet in front of him, in the same row.
constexpr int placeOfPet(int owner) {
    return sideOf(owner) == 1 ? owner + 1 : owner - 1;
}

/// Who can be reached by a blow or a skill. The codes are those of the column "range" in tbl_skill.
struct Range {
    enum Kind { Oneself = 1, OwnSide = 2, OtherSide = 3 };

    int code;

    Kind kind() const;
    /// The places that are hit when `actor` aims at `target`. The client's markers show the same ones.
    std::vector<int> places(int actor, int target) const;
};
constexpr Range kOneEnemy{19};

/// The place on a side that is nearest to `wanted` and suits; -1 when none does.
int nearestPlace(int side, int wanted, const std::function<bool(int)>& suits);

}  // namespace services
