/*
 * Passes music and effect calls on to the one Audio instance. The only state kept here is the path
 * of the track last asked for.
 */
#include "engine/sound/QVAudioHelper.h"

#include "platform/engine/audio/Audio.h"

using engine::Audio;

void QVAudioHelper::playBackgroundMusic(const std::string& path, bool loop) {
    static std::string lastMusic;
    // A repeated request ends here, so the track doesn't start over and a different loop value has
    // no effect.
    if (path == lastMusic) return;
    lastMusic = path;
    Audio::instance()->playMusic(path, loop);
}

void QVAudioHelper::stopBackgroundMusic() {
    Audio::instance()->stopMusic();
}

void QVAudioHelper::pauseBackgroundMusic() {
    Audio::instance()->pauseMusic();
}

void QVAudioHelper::resumeBackgroundMusic() {
    Audio::instance()->resumeMusic();
}

void QVAudioHelper::playSoundEffect(const std::string& path) {
    Audio::instance()->playEffect(path);
}

void QVAudioHelper::pauseAllEffect() {
    Audio::instance()->pauseEffects();
}

void QVAudioHelper::resumeAllEffect() {
    Audio::instance()->resumeEffects();
}

void QVAudioHelper::end() {
    Audio::instance()->shutDown();
}
