/*
 * Offers the program's sound calls on top of a Mixer, which plays voices, and a SoundLoader, which
 * supplies their samples. Calls are recorded first, even when the output is off. Those that play
 * something then pass through canPlay, which opens the device and creates the loader on first use.
 * After shutDown only start makes playing possible again.
 */
#include "platform/engine/audio/Audio.h"

#include <algorithm>
#include <cstdlib>

#include "platform/engine/audio/Mixer.h"
#include "platform/engine/audio/SoundLoader.h"
#include "platform/engine/base/Log.h"

namespace engine {

namespace {

constexpr float kLowestPitch = 0.1f;
constexpr float kHighestPitch = 10;

const char* name(bool value) {
    return value ? "true" : "false";
}

}  // namespace

Audio* Audio::instance() {
    static Audio* audio = new Audio;  // never destroyed: static destructors may still stop the music
    return audio;
}

Audio::Audio() : m_mixer(std::make_unique<Mixer>()) {
    std::atexit([] { instance()->shutDown(); });  // no thread may run on while the program is taken down
}

bool Audio::canPlay() {
    if (m_output == Output::Off) return false;
    if (!m_mixer->openDevice()) {
        // Remembered, so that a missing device is not looked for again with each sound; only start
        // resets this.
        m_output = Output::Off;
        return false;
    }
    if (!m_loader) m_loader = std::make_unique<SoundLoader>();
    return true;
}

// ---- Music

void Audio::playMusic(const std::string& path, bool loop) {
    record("playMusic(%s, %s)", path.c_str(), name(loop));
    if (!canPlay()) return;
    m_mixer->stop(Mixer::Music);
    // The same path reuses its samples, even while they are still being decoded. A finished sound
    // without samples is loaded afresh.
    if (!m_music || path != m_musicPath || m_music->isUseless()) m_music = m_loader->load(path);
    m_musicPath = path;
    Mixer::Voice voice;
    voice.group = Mixer::Music;
    voice.sound = m_music;
    voice.loops = loop;
    m_mixer->play(voice);
}

void Audio::stopMusic() {
    record("stopMusic()");
    m_mixer->stop(Mixer::Music);
}

void Audio::pauseMusic() {
    record("pauseMusic()");
    m_mixer->setPaused(Mixer::Music, true);
}

void Audio::resumeMusic() {
    record("resumeMusic()");
    m_mixer->setPaused(Mixer::Music, false);
}

void Audio::setMusicVolume(float volume) {
    record("setMusicVolume(%g)", volume);
    m_mixer->setVolume(Mixer::Music, std::clamp(volume, 0.f, 1.f));
}

// ---- Effects

void Audio::playEffect(const std::string& path, bool loop, float pitch, float pan, float gain) {
    record("playEffect(%s, %s, %g, %g, %g)", path.c_str(), name(loop), pitch, pan, gain);
    if (!canPlay()) return;
    Mixer::Voice voice;
    voice.sound = m_loader->load(path);
    voice.loops = loop;
    // Must stay above 0, or the voice's position would never move on to its end.
    voice.pitch = std::clamp(pitch, kLowestPitch, kHighestPitch);
    // In the middle both sides have full gain; a pan of 0.5 gives 0.5 on the left, while the right
    // is capped at 1.
    voice.leftGain = gain * std::clamp(1 - pan, 0.f, 1.f);
    voice.rightGain = gain * std::clamp(1 + pan, 0.f, 1.f);
    m_mixer->play(voice);
}

void Audio::pauseEffects() {
    record("pauseEffects()");
    m_mixer->setPaused(Mixer::Effects, true);
}

void Audio::resumeEffects() {
    record("resumeEffects()");
    m_mixer->setPaused(Mixer::Effects, false);
}

void Audio::setEffectsVolume(float volume) {
    record("setEffectsVolume(%g)", volume);
    m_mixer->setVolume(Mixer::Effects, std::clamp(volume, 0.f, 1.f));
}

// ---- The program's start and end

void Audio::shutDown() {
    record("shutDown()");
    m_output = Output::Off;
    // The device goes first: closing it waits for its thread, so nothing is being mixed when
    // voices, loader and music are dropped.
    m_mixer->closeDevice();
    m_mixer->stop(Mixer::Music);
    m_mixer->stop(Mixer::Effects);
    m_loader = nullptr;
    m_music = nullptr;
}

void Audio::start(Output output) {
    shutDown();
    m_mixer = std::make_unique<Mixer>();  // at full volume
    m_output = output;
    // Comes after shutDown, so that the call recorded there is dropped as well.
    m_calls.clear();
}

void Audio::record(const char* format, ...) {
    constexpr size_t kKept = 1000;
    if (m_calls.size() == kKept) m_calls.erase(m_calls.begin());
    va_list arguments;
    va_start(arguments, format);
    m_calls.push_back("Audio::" + formattedList(format, arguments));
    va_end(arguments);
}

}  // namespace engine
