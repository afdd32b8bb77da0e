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

/// The sound of one file. The loader appends samples while the mixer already plays the first ones, so both
/// lock it.
struct Sound {
    std::mutex mutex;
    std::deque<SoundSample> samples;  // a deque: it grows without copying, so the mixer never waits long
    bool isComplete = false;

    bool isUseless() {  // nothing could be decoded
        const std::lock_guard lock(mutex);
        return isComplete && samples.empty();
    }
};

}  // namespace engine
