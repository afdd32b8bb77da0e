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

/// What the pages of the ladder show of a player.
class LadderPictures {
public:
    using PetPlaces = std::array<engine::Weak<engine::Node>, 5>;

    /// The small heads of the first five; a question mark for 0. Pets are known by the numbers of their
    /// pictures here.
    static void showPets(const PetPlaces& places, const std::vector<int32_t>& pets);

    /// The portrait, or the head of the pet that this player shows in its place.
    static void showPortrait(engine::Sprite* sprite, const TAVLadder& entry);
};
