#pragma once

#include <cstdint>
#include <string>

/// Plays the music for the place where the player is. Also sets the volumes of music and effects: they come
/// from the profile, until a settings view changes them.
class TAVMusicMgr {
public:
    static TAVMusicMgr* instance();

    void playBackgroundMusic(int id);           ///< The ids that maps use. An unknown id changes nothing.
    void playBGMByID(const std::string& name);  ///< The name of a music file, without folder and ending.
    void playerMapMusic();                      ///< The music of the map on which the player is.
    void playerBattleMusic();
    void stopBackgroundMusic();  ///< Start another track next: the same one wouldn't start again.
    void pauseBackgroundMusic();
    void resumeBackgroundMusic();
    void pauseAllEffect();
    void resumeAllEffect();

    // Volumes, from 0 to 1
    int32_t musicVolumePercent = 0;  ///< As last read from the profile, 0 to 100.
    float musicVolume = 0;           ///< The current volume.
    void initMusicVol();             ///< Reads it from the profile.
    void initEffectVol();
    void updateVolumes(float volume);
    void playEfficeMusic(bool on);  ///< Effects at full volume, or silent.

    int getBattleMusicID();
    bool isInDungeon();
    bool isDungeonBoss();  ///< The fight is with the boss of a dungeon's level.

    void shutEngine();  ///< Ends all sound for good.

private:
    TAVMusicMgr();
};
