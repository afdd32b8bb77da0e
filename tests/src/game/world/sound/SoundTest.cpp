/*
 * Drives the music manager and the sound effect helper and compares the calls to the engine's
 * audio that TestDriver records. The tables that lead from ids to effects have to be loaded before
 * an effect is asked for; volumes come from the profile, and battle music from the map and the
 * monsters. The last test turns to the packed world, collects the files that the game asks for and
 * measures how loud each one is.
 */
#include <gmock/gmock.h>
#include <sqlite3.h>

#include <algorithm>
#include <cstdlib>
#include <fstream>
#include <set>

#include "engine/resource/QVResourceReader.h"
#include "game/data/config/CUserProfile.h"
#include "game/data/config/TAVConfig.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/world/CWorld.h"
#include "game/world/sound/TAVMusicMgr.h"
#include "game/world/sound/TAVSoundEffectHelper.h"
#include "platform/engine/audio/SoundFile.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/testing/TestDriver.h"
#include "tests/PackedWorld.h"
#include "tests/support/GameTables.h"
#include "tests/support/TemporaryFolder.h"

using engine::TestDriver;
using testing::ElementsAre;

namespace {

/// What the game asks the engine to play, with tables of sounds in a package of its own.
class SoundTest : public testing::Test {
protected:
    void SetUp() override {
        TAVConfig::SOUND_RAW = "raw/";
        TAVConfig::SOUND_SFX = "sfx/";
        TAVMusicMgr::instance();
        TestDriver::start(480, 800, engine::Window::Kind::NoGl);
        engine::Files::setPackageRoot(m_package.path());
    }
    // The reader is shared by the whole process, and the last test switches it to the packed
    // files.
    void TearDown() override { QVResourceReader::instance()->ToPlainFileMode(); }

    const TemporaryFolder m_package;
};

}  // namespace

TEST_F(SoundTest, MusicStartsOnceUntilAnotherFollows) {
    TAVMusicMgr* music = TAVMusicMgr::instance();
    music->updateVolumes(0.3f);
    // Only 10, 11 and the 10 after it start music. A repeated 10 doesn't, 5 has none, and after
    // the stop the same 10 isn't started anew either.
    for (int id : {10, 10, 5, 11, 10}) music->playBackgroundMusic(id);
    music->stopBackgroundMusic();
    music->playBackgroundMusic(10);
    const std::string volume = "Audio::setMusicVolume(0.3)";
    EXPECT_THAT(
        TestDriver::audioCalls(),
        ElementsAre(volume, "Audio::playMusic(raw/bgm_west_city.m4a, true)", volume, volume,
                    "Audio::playMusic(raw/bgm_west_town.m4a, true)", volume,
                    "Audio::playMusic(raw/bgm_west_city.m4a, true)", volume, "Audio::stopMusic()", volume));
}

TEST_F(SoundTest, WhoeverWaitsAtTheEndOfADungeonsLevelHasAMusicOfTheirOwn) {
    const GameTables tables;
    CWorld* world = CWorld::instance();
    const auto musicAgainst = [world](int32_t monsterGroup) {
        world->setCurrentBattleMonsterGroup(monsterGroup);
        return TAVMusicMgr::instance()->getBattleMusicID();
    };
    constexpr int kBoss = 1, kDungeon = 2, kWild = 3;
    const auto map = engine::adopt(new TAVMapInfo);
    map->dungeon = {.id = 1, .level = 3};
    world->setTAVMapInfo(map);
    // The group 10103 agrees with the lower part of this map id and ends in the level, 3. The cast
    // to 64 bits is needed because bit 56 lies beyond a 32-bit int.
    world->setMapID(int64_t{1} << 56 | 10103);
    EXPECT_EQ(musicAgainst(10103), kBoss);
    EXPECT_EQ(musicAgainst(10131), kDungeon) << "a guard on the way";
    EXPECT_EQ(musicAgainst(10102), kDungeon) << "of another level";

    // Without a map, the group that had the boss music gets that of the wild. This also clears the
    // shared world for later tests.
    world->setTAVMapInfo(nullptr);
    world->setMapID(0);
    EXPECT_EQ(musicAgainst(10103), kWild);
}

TEST_F(SoundTest, VolumesAreThoseOfTheProfile) {
    CUserProfile::instance()->saveBgMusic(0.5f);
    CUserProfile::instance()->saveEffectMusic(false);
    TAVMusicMgr::instance()->initMusicVol();
    TAVMusicMgr::instance()->initEffectVol();
    EXPECT_THAT(TestDriver::audioCalls(),
                ElementsAre("Audio::setMusicVolume(0.5)", "Audio::setEffectsVolume(0)"));
}

TEST_F(SoundTest, TablesLeadFromBattleIdsToSounds) {
    // The first row has three cells and is dropped with the log line below. Of the two good rows
    // for 5 the first counts, so 5 leads to 121 and not to 130. The empty line is skipped, and 6
    // is read although no line break follows it.
    m_package.write("common/sound_effect/sound_effect_sp.csv",
                    "effect,sound\r\n5,120,7\r\n5,121\r\n5,130\r\n\r\n6,122");
    m_package.write("common/sound_effect/sound_attack_sp.csv", "attack,sound\n5,200\n");
    const auto log = TestDriver::captureLog();
    TAVSoundEffectHelper* sounds = TAVSoundEffectHelper::instance();
    sounds->loadEffectSfxData();
    sounds->loadAttackSfxData();
    EXPECT_TRUE(log.has("Load sound_effect, i=1 wrong count:3"));

    CUserProfile::instance()->saveEffectMusic(true);
    sounds->playSoundEffect(5);
    sounds->playSoundEffect(6);
    sounds->playSoundEffect(7);
    sounds->playSoundAttack(5);
    // The order of the arguments counts: 87 with 2 has a sound, 2 with 87 has none. The 7 above is
    // in no table, and the last 5 comes after effects are switched off, so four of the seven calls
    // are heard.
    sounds->playSpecialSoundEffect(87, 2);
    sounds->playSpecialSoundEffect(2, 87);
    CUserProfile::instance()->saveEffectMusic(false);
    sounds->playSoundEffect(5);
    const auto effect = [](const std::string& name) {
        return "Audio::playEffect(sfx/" + name + ".m4a, false, 1, 0, 1)";
    };
    EXPECT_THAT(TestDriver::audioCalls(),
                ElementsAre(effect("sfx_121"), effect("sfx_122"), effect("sfx_200"), effect("sfx_90001")));
}

namespace {

/// The highest sample of a sound file; 0 when it can't be played.
int peakOf(const std::string& path) {
    int peak = 0;
    const auto file = engine::SoundFile::open(path);
    if (!file) return 0;
    // The file comes in blocks, and an empty one marks its end.
    for (auto samples = file->read(); !samples.empty(); samples = file->read()) {
        for (const engine::SoundSample& sample : samples) {
            // A left of -20000 beside a right of 500 counts as 20000. Both become int first, since
            // the list for std::max needs a single type.
            peak = std::max({peak, std::abs(int{sample.left}), std::abs(int{sample.right})});
        }
    }
    return peak;
}

// Goes through the file word by word and takes the number after each word "figure"; the set keeps
// a figure once, however many monsters share it.
std::set<int> figuresOfMonsters() {
    std::ifstream monsters("resources/monsters.txt");
    std::set<int> figures;
    for (std::string word; monsters >> word;) {
        int figure = 0;
        if (word == "figure" && monsters >> figure) figures.insert(figure);
    }
    return figures;
}

/// Of those that only strengthen somebody: nothing else of them can be heard.
std::set<int> lightsOfSupportingSpells() {
    std::set<int> lights;
    sqlite3* database = nullptr;
    EXPECT_EQ(sqlite3_open((packedWorld() / "res/table.db").c_str(), &database), SQLITE_OK);
    // sqlite3_exec() calls a plain C function for each row, so the lambda captures nothing and
    // gets the set as a void pointer. Returning 0 asks for the next row; another value would stop
    // the query.
    const auto take = [](void* lights, int, char** row, char**) {
        static_cast<std::set<int>*>(lights)->insert(std::stoi(row[0]));
        return 0;
    };
    const char* sql = "SELECT actorSkillReadySprID FROM tbl_skill WHERE type = 1 AND useType = 3";
    EXPECT_EQ(sqlite3_exec(database, sql, take, &lights, nullptr), SQLITE_OK);
    sqlite3_close(database);
    return lights;
}

}  // namespace

TEST_F(SoundTest, TheWorldHasEverySoundThatTheGameAsksFor) {
    const std::string resources = packedWorld() / "res/";
    TAVConfig::SOUND_RAW = resources + "/sound/raw/";
    TAVConfig::SOUND_SFX = resources + "/sound/sfx/";
    QVResourceReader::instance()->ToBigFileMode(resources);
    CUserProfile::instance()->saveEffectMusic(true);
    TAVSoundEffectHelper* sounds = TAVSoundEffectHelper::instance();
    sounds->loadEffectSfxData();
    sounds->loadAttackSfxData();
    // Asks for each id from 0 to 999 without knowing which ones have a sound; those without add no
    // file to the list below.
    for (int id = 0; id < 1000; ++id) {
        TAVMusicMgr::instance()->playBackgroundMusic(id);
        sounds->playSoundEffect(id);
        sounds->playSoundAttack(id);
        for (int animation : {0, 1, 2}) sounds->playSpecialSoundEffect(id, animation);
    }
    for (const int figure : figuresOfMonsters()) {
        const size_t before = TestDriver::audioCalls().size();
        sounds->playSoundAttack(figure);
        EXPECT_GT(TestDriver::audioCalls().size(), before) << "no sound when " << figure << " strikes";
    }
    const std::set<int> lights = lightsOfSupportingSpells();
    // With no lights the loop below would check nothing and pass.
    EXPECT_FALSE(lights.empty());
    for (const int light : lights) {
        const size_t before = TestDriver::audioCalls().size();
        sounds->playSoundEffect(light);
        EXPECT_GT(TestDriver::audioCalls().size(), before) << "nobody hears a spell with light " << light;
    }
    std::set<std::string> files;
    for (const std::string& call : TestDriver::audioCalls()) {
        // The path runs from the first slash to the first comma, so it has to be absolute and free
        // of commas. Calls that only set a volume have no slash and are passed over.
        const size_t start = call.find('/');
        if (start != std::string::npos) files.insert(call.substr(start, call.find(',') - start));
    }
    EXPECT_GT(files.size(), 10 + 5) << "music and special effects alone are so many";
    // peakOf() gives 0 for a file that can't be opened, so the lower bound finds missing files as
    // well as faint ones.
    for (const std::string& path : files)
        EXPECT_THAT(peakOf(path), testing::AllOf(testing::Gt(15000), testing::Lt(32000))) << path;
}
