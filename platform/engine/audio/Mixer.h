#pragma once

#include <cstddef>
#include <cstdint>
#include <memory>
#include <mutex>
#include <vector>

#include "platform/engine/audio/Sound.h"

namespace engine {

/// Mixes all sounds that play. The audio device asks for the result on its own thread.
class Mixer {
public:
    enum Group { Music, Effects };

    struct Voice {
        Group group = Effects;
        std::shared_ptr<Sound> sound;
        bool loops = false;
        float pitch = 1;
        float leftGain = 1;
        float rightGain = 1;
        bool isPaused = false;
        bool hasEnded = false;
        double position = 0;  // in samples
    };

    ~Mixer() { closeDevice(); }
    bool openDevice();  ///< False when there is none.
    void closeDevice();

    void play(const Voice& voice);
    void stop(Group group);
    void setPaused(Group group, bool paused);  ///< Only sounds that play now.
    void setVolume(Group group, float volume);

    void mix(SoundSample* out, size_t count);

private:
    struct Sum {
        float left = 0;
        float right = 0;
    };

    static bool addVoice(Voice& voice, float volume, std::vector<Sum>& sums);  ///< False when it has ended.

    uint32_t m_device = 0;
    std::mutex m_mutex;  // guards the rest
    std::vector<Voice> m_voices;
    float m_volumes[2] = {1, 1};  // by group
};

}  // namespace engine
