#pragma once

#include <memory>
#include <string>
#include <vector>

namespace engine {

class Mixer;
class Sound;
class SoundLoader;

/// Plays one track of music and any number of sound effects at once: m4a, mp3 and wav files, by absolute path
/// or by name. Only for the main thread, which never waits here: a file already plays while it is decoded. A
/// missing or broken file plays nothing. Without an audio device nothing plays.
class Audio {
public:
    static Audio* instance();

    // Music. Volumes go from 0 to 1, and hold for the sounds that play now and for all later ones.
    void playMusic(const std::string& path, bool loop);  ///< Replaces the track.
    void stopMusic();  ///< Keeps the samples, so that the track can start again at once.
    void pauseMusic();
    void resumeMusic();
    void setMusicVolume(float volume);

    /// `pitch` 2 plays twice as fast and an octave higher; `pan` goes from -1, left, to 1, right.
    void playEffect(const std::string& path, bool loop = false, float pitch = 1, float pan = 0,
                    float gain = 1);
    void pauseEffects();  ///< Only the effects that play now.
    void resumeEffects();
    void setEffectsVolume(float volume);

    void shutDown();  ///< Silence for good: every later call does nothing.

    /// For the host program and the test driver: starts again, with nothing playing. `Off` behaves as if
    /// there were no audio device.
    enum class Output { Device, Off };
    void start(Output output);
    /// The last 1,000 calls, oldest first, as "Audio::playMusic(test/music.mp3, true)".
    const std::vector<std::string>& calls() const { return m_calls; }

private:
    Audio();

    bool canPlay();  ///< Opens the device when it is first needed.
    [[gnu::format(printf, 2, 3)]] void record(const char* format, ...);

    Output m_output = Output::Device;
    std::unique_ptr<Mixer> m_mixer;
    std::unique_ptr<SoundLoader> m_loader;
    std::string m_musicPath;
    std::shared_ptr<Sound> m_music;
    std::vector<std::string> m_calls;
};

}  // namespace engine
