#pragma once

#include <array>
#include <cstdint>
#include <vector>

#include "platform/engine/base/Weak.h"

namespace engine {
class Node;
class Sprite;
}  // namespace engine
class TAVLadder;

/// Shows the pictures of players and their pets on the pages of the ladder.
class LadderPictures {
public:
    using PetPlaces = std::array<engine::Weak<engine::Node>, 5>;

    /// Shows the small heads of the first five pets. `pets` has the number of each pet's picture; 0 shows a
    /// question mark.
    static void showPets(const PetPlaces& places, const std::vector<int32_t>& pets);

    /// Shows the player's portrait, or the head of a pet, as the entry says.
    static void showPortrait(engine::Sprite* sprite, const TAVLadder& entry);
};
