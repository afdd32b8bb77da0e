/*
 * Adds up the playing voices into the stereo samples that the audio device asks for. SDL calls mix
 * on its own thread while the program changes voices and volumes from another, so both sides take
 * m_mutex. Within mix, addVoice also locks the voice's sound, because the loader may still be
 * appending to it. Voices that have ended are removed at the end of each mix.
 */
#include "platform/engine/audio/Mixer.h"

#include <SDL.h>

#include <algorithm>
#include <cmath>
#include <limits>

#include "platform/engine/base/Log.h"

namespace engine {

namespace {

/// A sound starts when this many samples are decoded, or all of them. Otherwise it could stutter on a busy
/// machine.
constexpr size_t kHeadStart = kSamplesPerSecond / 2;

}  // namespace

// ---- The device

bool Mixer::openDevice() {
    if (m_device) return true;
    SDL_AudioSpec wanted{};
    wanted.freq = kSamplesPerSecond;
    wanted.format = AUDIO_S16SYS;
    wanted.channels = 2;
    wanted.samples = 1024;  // 23 ms: a hit is heard when it is seen
    wanted.userdata = this;
    wanted.callback = [](void* mixer, Uint8* bytes, int length) {
        static_cast<Mixer*>(mixer)->mix(reinterpret_cast<SoundSample*>(bytes),
                                        static_cast<size_t>(length) / sizeof(SoundSample));
    };
    if (SDL_InitSubSystem(SDL_INIT_AUDIO) == 0) {
        // With no changes allowed, SDL converts for the hardware itself, and mix can count on the
        // wanted format.
        m_device = SDL_OpenAudioDevice(nullptr, 0, &wanted, nullptr, 0);
        if (!m_device) SDL_QuitSubSystem(SDL_INIT_AUDIO);
    }
    if (!m_device) {
        log("[WARNING]Mixer::openDevice, there will be no sound: %s", SDL_GetError());
        return false;
    }
    // SDL opens a device paused; the callback runs only from here on.
    SDL_PauseAudioDevice(m_device, 0);
    return true;
}

void Mixer::closeDevice() {
    if (!m_device) return;
    // Don't get here with m_mutex held: that thread may be waiting for it in mix.
    SDL_CloseAudioDevice(m_device);  // waits for its thread
    SDL_QuitSubSystem(SDL_INIT_AUDIO);
    m_device = 0;
}

// ---- What plays

void Mixer::play(const Voice& voice) {
    const std::lock_guard lock(m_mutex);
    m_voices.push_back(voice);
}

void Mixer::stop(Group group) {
    const std::lock_guard lock(m_mutex);
    std::erase_if(m_voices, [group](const Voice& voice) { return voice.group == group; });
}

void Mixer::setPaused(Group group, bool paused) {
    const std::lock_guard lock(m_mutex);
    for (Voice& voice : m_voices) {
        if (voice.group == group) voice.isPaused = paused;
    }
}

void Mixer::setVolume(Group group, float volume) {
    const std::lock_guard lock(m_mutex);
    m_volumes[group] = volume;
}

// ---- Adding up

void Mixer::mix(SoundSample* out, size_t count) {
    std::vector<Sum> sums(count);
    {
        const std::lock_guard lock(m_mutex);
        for (Voice& voice : m_voices) {
            if (!voice.isPaused) voice.hasEnded = !addVoice(voice, m_volumes[voice.group], sums);
        }
        std::erase_if(m_voices, [](const Voice& voice) { return voice.hasEnded; });
    }
    const auto toSample = [](float sum) {
        using Limits = std::numeric_limits<int16_t>;
        // Loud sums are cut off instead of wrapping round: 30000 + 10000 becomes 32767.
        return static_cast<int16_t>(std::lround(std::clamp<float>(sum, Limits::min(), Limits::max())));
    };
    for (size_t i = 0; i < count; ++i) out[i] = {toSample(sums[i].left), toSample(sums[i].right)};
}

bool Mixer::addVoice(Voice& voice, float volume, std::vector<Sum>& sums) {
    Sound& sound = *voice.sound;
    const std::lock_guard lock(sound.mutex);
    const size_t length = sound.samples.size();
    const bool canStart = sound.isComplete || length >= kHeadStart || voice.position > 0;
    // The voice stays in the list, silent, until the head start is decoded.
    if (!canStart) return true;
    // Only a complete sound can be empty here. Ending it also keeps fmod and length - 1 below from
    // meeting a length of 0.
    if (length == 0) return false;
    for (Sum& sum : sums) {
        if (voice.position >= length) {
            if (!sound.isComplete) return true;  // the rest is still being decoded
            if (!voice.loops) return false;
            // Keeps the fraction: 1000.5 in a sound of 1000 samples goes on at 0.5.
            voice.position = std::fmod(voice.position, length);
        }
        const auto index = static_cast<size_t>(voice.position);
        // Position 2.25 gives index 2 and fraction 0.25, so samples of 100 and 200 blend to 125.
        const auto fraction = static_cast<float>(voice.position - static_cast<double>(index));
        const SoundSample& here = sound.samples[index];
        // The last sample has no neighbour to blend with, so it is paired with itself.
        const SoundSample& next = sound.samples[std::min(index + 1, length - 1)];
        sum.left += std::lerp(here.left, next.left, fraction) * voice.leftGain * volume;
        sum.right += std::lerp(here.right, next.right, fraction) * voice.rightGain * volume;
        voice.position += voice.pitch;
    }
    return true;
}

}  // namespace engine
