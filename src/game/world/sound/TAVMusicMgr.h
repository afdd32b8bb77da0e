#pragma once

#include <cstdint>
#include <string>

/// The music for where the player is, and how loud music and effects are: as in the profile, until a settings
/// view changes it.
class TAVMusicMgr {
public:
    static TAVMusicMgr* instance();

    void playBackgroundMusic(int id);           ///< As maps name their music; an unknown id changes nothing.
    void playBGMByID(const std::string& name);  ///< A music file by its bare name.
    void playerMapMusic();                      ///< That of the map the player stands on.
    void playerBattleMusic();
    void stopBackgroundMusic();  ///< Another track must follow: the same one doesn't start again.
    void pauseBackgroundMusic();
    void resumeBackgroundMusic();
    void pauseAllEffect();
    void resumeAllEffect();

    // Volumes, from 0 to 1
    int32_t musicVolumePercent = 0;  ///< As the profile had it last.
    float musicVolume = 0;           ///< As it is.
    void initMusicVol();             ///< As the profile says.
    void initEffectVol();
    void updateVolumes(float volume);
    void playEfficeMusic(bool on);  ///< Effects at full volume, or silent.

    int getBattleMusicID();
    bool isInDungeon();
    bool isDungeonBoss();  ///< The fight is with whoever waits at the end of a dungeon's level.

    void shutEngine();  ///< Silence for good.

private:
    TAVMusicMgr();
};
