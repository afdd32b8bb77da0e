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

/// Plays a score, with the echo of a small hall. Music repeats without a gap: its beginning has the echo of
/// its end, and its length is a multiple of `kBlock`, as the file would fill up the last block with silence.
std::vector<Sample> play(const Score& score);

}  // namespace pack
