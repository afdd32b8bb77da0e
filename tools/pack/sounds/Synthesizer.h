#pragma once

#include <cstddef>
#include <vector>

#include "tools/pack/sounds/Score.h"

namespace pack {

constexpr int kSampleRate = 44100;
constexpr size_t kBlock = 1024;  ///< Samples that a file stores together.

struct Sample {
    float left = 0;
    float right = 0;
};

/// Plays a score, in a small hall. Music rings on into its own beginning, without a seam, and fills whole
/// blocks: a part of one would end in silence.
std::vector<Sample> play(const Score& score);

}  // namespace pack
