#pragma once

#include <string>

/// One track of music and short effects, by path. For the main thread.
class QVAudioHelper {
public:
    /// Does nothing when this is the track that was started last, even if it has been stopped since.
    static void playBackgroundMusic(const std::string& path, bool loop);
    static void stopBackgroundMusic();
    static void pauseBackgroundMusic();
    static void resumeBackgroundMusic();

    static void playSoundEffect(const std::string& path);
    static void pauseAllEffect();
    static void resumeAllEffect();

    static void end();  ///< Silence for good.
};
