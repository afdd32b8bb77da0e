/*
 * Works out which places a range code hits, and which suitable place on a side is nearest to a
 * wanted one. Both split a place into row (place % 10 / 2, from 0 to 4) and column (place % 2).
 */
#include "services/fights/Field.h"

#include <algorithm>
#include <cstdlib>

namespace services {

namespace {

constexpr int kPlacesOfSide = kPlaces / 2;
constexpr int kShapes = 6;  // of each kind

constexpr int firstOf(int side) {
    return side == 1 ? 0 : kPlacesOfSide;
}

}  // namespace

Range::Kind Range::kind() const {
    // Six codes for each kind: 19 gives 18 / 6 = 3, OtherSide, and shape 18 % 6 = 0, the target
    // alone. Codes 1 to 6 give 0, which counts as OtherSide.
    const int kind = (code - 1) / kShapes;
    return kind == Oneself || kind == OwnSide ? static_cast<Kind>(kind) : OtherSide;
}

std::vector<int> Range::places(int actor, int target) const {
    enum Shape { One, ThreeInColumn, Column, Row, Cross, Side };
    if (kind() == Oneself) target = actor;
    const int first = firstOf(sideOf(target));
    const int row = target % kPlacesOfSide / 2;
    const int column = target % 2;
    // Keeps three places in reach at the edge: aimed at place 10 in row 0, middle is 1, and 10, 12
    // and 14 are hit.
    const int middle = std::clamp(row, 1, 3);

    std::vector<int> places;
    for (int place = first; place < first + kPlacesOfSide; place++) {
        const int rowsAway = std::abs(place % kPlacesOfSide / 2 - row);
        const bool isInColumn = place % 2 == column;
        const bool isHit = [&] {
            switch ((code - 1) % kShapes) {
                case ThreeInColumn:
                    return isInColumn && std::abs(place % kPlacesOfSide / 2 - middle) <= 1;
                case Column:
                    return isInColumn;
                case Row:
                    return rowsAway == 0;
                case Cross:
                    return rowsAway == 0 || (isInColumn && rowsAway == 1);
                case Side:
                    return true;
                default:
                    return place == target;
            }
        }();
        if (isHit) places.push_back(place);
    }
    return places;
}

int nearestPlace(int side, int wanted, const std::function<bool(int)>& suits) {
    const auto distance = [&](int place) {
        const int rows = std::abs(place % kPlacesOfSide / 2 - wanted % kPlacesOfSide / 2);
        // A row weighs 2 and a column 1, so the neighbour in the same row comes before the next
        // row. For wanted 4 on side 2, place 14 has 0, 15 has 1, and 12 and 16 have 2; the lower
        // number wins a tie.
        return 2 * rows + (place % 2 != wanted % 2) + (place == wanted ? -1 : 0);
    };
    int nearest = -1;
    for (int place = firstOf(side); place < firstOf(side) + kPlacesOfSide; place++)
        if (suits(place) && (nearest < 0 || distance(place) < distance(nearest))) nearest = place;
    return nearest;
}

}  // namespace services
