#pragma once

#include <cstdint>
#include <deque>
#include <mutex>

namespace engine {

constexpr int kSamplesPerSecond = 44100;

/// One moment of sound.
struct SoundSample {
    int16_t left = 0;
    int16_t right = 0;
};

/// What one file sounds like. The loader appends to it while the mixer plays the beginning, so both lock it.
struct Sound {
    std::mutex mutex;
    std::deque<SoundSample> samples;  // a deque: it grows without moving what the mixer waits for
    bool isComplete = false;

    bool isUseless() {  // nothing could be decoded
        const std::lock_guard lock(mutex);
        return isComplete && samples.empty();
    }
};

}  // namespace engine
