/*
 * Chooses a track for the map or the fight and passes volumes to the audio engine. Both choices go
 * through playBackgroundMusic, which looks up the id, and playBGMByID, which builds the path and
 * sets the volume again. The first call of instance() reads both volumes from the profile, so the
 * profile must be usable by then. Pausing, resuming and stopping go straight to QVAudioHelper and
 * change no state here.
 */
#include "game/world/sound/TAVMusicMgr.h"

#include <map>

#include "engine/map/QVGameMap.h"
#include "engine/sound/QVAudioHelper.h"
#include "game/data/config/CUserProfile.h"
#include "game/data/config/TAVConfig.h"
#include "game/data/world/TAVDungeon.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/world/CWorld.h"
#include "platform/engine/audio/Audio.h"
#include "platform/engine/base/Log.h"

using engine::Audio;

namespace {

enum MusicID { BossBattle = 1, DungeonBattle = 2, WildBattle = 3 };

// Ids 4 to 6 have no track, so asking for them leaves the current music alone. getBattleMusicID
// returns 1 to 3, so these entries must stay for fights to have music.
const std::map<int, const char*> kMusicNames = {
    {BossBattle, "bgm_bat_boss"}, {DungeonBattle, "bgm_bat_inst"},
    {WildBattle, "bgm_bat_wild"}, {7, "bgm_login"},
    {8, "bgm_other_inst"},        {9, "bgm_other_xwzy"},
    {10, "bgm_west_city"},        {11, "bgm_west_town"},
    {12, "bgm_west_wild"},        {13, "bgm_other_storm"},
};

}  // namespace

TAVMusicMgr* TAVMusicMgr::instance() {
    static TAVMusicMgr manager;
    return &manager;
}

TAVMusicMgr::TAVMusicMgr() {
    initMusicVol();
    initEffectVol();
}

void TAVMusicMgr::playBackgroundMusic(int id) {
    const auto name = kMusicNames.find(id);
    if (name != kMusicNames.end()) playBGMByID(name->second);
}

void TAVMusicMgr::playBGMByID(const std::string& name) {
    QVAudioHelper::playBackgroundMusic(TAVConfig::SOUND_RAW + name + ".m4a", true);
    // A new track gets the volume that was set last, which may differ from the one in the profile.
    updateVolumes(musicVolume);
}

void TAVMusicMgr::playerMapMusic() {
    if (const QVGameMap* map = CWorld::instance()->getGameMap()) playBackgroundMusic(map->getMusicID());
}

void TAVMusicMgr::playerBattleMusic() {
    playBackgroundMusic(getBattleMusicID());
}

void TAVMusicMgr::stopBackgroundMusic() {
    QVAudioHelper::stopBackgroundMusic();
}

void TAVMusicMgr::pauseBackgroundMusic() {
    QVAudioHelper::pauseBackgroundMusic();
}

void TAVMusicMgr::resumeBackgroundMusic() {
    QVAudioHelper::resumeBackgroundMusic();
}

void TAVMusicMgr::pauseAllEffect() {
    QVAudioHelper::pauseAllEffect();
}

void TAVMusicMgr::resumeAllEffect() {
    QVAudioHelper::resumeAllEffect();
}

void TAVMusicMgr::initMusicVol() {
    musicVolumePercent = CUserProfile::instance()->getBgMusic();
    // A profile value of 70 becomes 0.7. Later calls of updateVolumes change musicVolume but leave
    // musicVolumePercent at 70.
    updateVolumes(static_cast<float>(musicVolumePercent) / 100);
}

void TAVMusicMgr::initEffectVol() {
    Audio::instance()->setEffectsVolume(static_cast<float>(CUserProfile::instance()->getEffectMusic()));
}

void TAVMusicMgr::updateVolumes(float volume) {
    musicVolume = volume;
    Audio::instance()->setMusicVolume(volume);
}

// The profile isn't written. TAVSoundEffectHelper tests the profile's value before each sound, so
// switching on here doesn't bring back its sounds while that value is 0.
void TAVMusicMgr::playEfficeMusic(bool on) {
    engine::log(on ? "播放音效" : "停止音效");
    Audio::instance()->setEffectsVolume(on ? 1 : 0);
}

int TAVMusicMgr::getBattleMusicID() {
    // The test for a dungeon comes first, so the data of a dungeon level is only needed on dungeon
    // maps.
    if (!isInDungeon()) return WildBattle;
    return isDungeonBoss() ? BossBattle : DungeonBattle;
}

bool TAVMusicMgr::isInDungeon() {
    return TAVMapInfo::isDungeonMap(CWorld::instance()->getMapID());
}

bool TAVMusicMgr::isDungeonBoss() {
    CWorld* world = CWorld::instance();
    const engine::Ref<TAVDungeon> dungeon = world->getCurDungeon();
    if (!dungeon) return false;
    const TAVDungeonLevel* level = dungeon->getDungeonLevel(world->getTAVMapInfo()->getDungeonInfo().level);
    // A level without a boss has no positive group. Without the test for > 0, a bossGroup of 0
    // would match a current group of 0, and an ordinary fight would get the boss music.
    return level && level->bossGroup > 0 && level->bossGroup == world->getCurrentBattleMonsterGroup();
}

void TAVMusicMgr::shutEngine() {
    QVAudioHelper::end();
}
