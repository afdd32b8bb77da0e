/*
 * Turns ids from fights into sound files. Skills and attacks use tables read from CSV files when
 * instance() is first called, special effects a fixed table with pairs as keys; all three lookups
 * meet in play, which passes the number found to playSFXByID. The player's switch is tested there,
 * at the last step, so it also covers callers that name a file number directly.
 */
#include "game/world/sound/TAVSoundEffectHelper.h"

#include <utility>

#include "engine/resource/CSVReader.h"
#include "engine/resource/QVResourceReader.h"
#include "engine/sound/QVAudioHelper.h"
#include "engine/util/QVStringUtil.h"
#include "game/data/config/CUserProfile.h"
#include "game/data/config/TAVConfig.h"
#include "platform/engine/base/Log.h"

using engine::log;

namespace {

/// The keys are the number of a special effect's file, and the animation in it.
const std::map<std::pair<int, int>, int> kSpecialEffects = {
    {{1, 2}, 155}, {{87, 1}, 90000}, {{87, 2}, 90001}, {{5, 0}, 100}, {{6, 0}, 100},
};

/// Each row has an id and the number of its sound. When two rows have the same id, the first one counts.
std::map<int, int> readTable(const char* file, const char* nameInLog) {
    std::map<int, int> table;
    size_t length = 0;
    const unsigned char* bytes = QVResourceReader::instance()->read(file, length);
    const auto rows = CSVReader::dataTo2DArray(bytes, length);
    // The parser has to be done with the bytes before cleanup().
    QVResourceReader::instance()->cleanup();
    // Counting from 1 also covers a table without rows: the loop simply doesn't run, and every
    // lookup in the empty result is silent.
    for (size_t i = 1; i < rows.size(); ++i) {  // after the headings
        const auto& row = rows[i];
        // A row of the wrong width is logged and skipped, so one bad row doesn't cost the rest of
        // the table.
        if (row.size() != 2) {
            log("Load %s, i=%d wrong count:%lu", nameInLog, static_cast<int>(i), row.size());
            continue;
        }
        table.emplace(QVStringUtil::intValue(row[0].c_str()), QVStringUtil::intValue(row[1].c_str()));
    }
    return table;
}

}  // namespace

TAVSoundEffectHelper* TAVSoundEffectHelper::instance() {
    static TAVSoundEffectHelper helper;
    return &helper;
}

TAVSoundEffectHelper::TAVSoundEffectHelper() {
    loadEffectSfxData();
    loadAttackSfxData();
}

// Calling this again replaces the whole table; ids missing from the file are then gone.
void TAVSoundEffectHelper::loadEffectSfxData() {
    m_effects = readTable("common/sound_effect/sound_effect_sp.csv", "sound_effect");
}

void TAVSoundEffectHelper::loadAttackSfxData() {
    log("[SoundEffect] loadAttackSfxData");
    m_attacks = readTable("common/sound_effect/sound_attack_sp.csv", "sound_attack_sp");
}

void TAVSoundEffectHelper::playSoundEffect(int effectID) {
    play(m_effects, effectID);
}

void TAVSoundEffectHelper::playSoundAttack(int key) {
    play(m_attacks, key);
}

void TAVSoundEffectHelper::playSpecialSoundEffect(int first, int second) {
    // The pair must have exactly the key type of the table, or the template can't deduce Key.
    play(kSpecialEffects, std::pair(first, second));
}

template <class Key>
void TAVSoundEffectHelper::play(const std::map<Key, int>& table, const Key& key) {
    const auto sound = table.find(key);
    if (sound != table.end()) playSFXByID(sound->second);
}

void TAVSoundEffectHelper::playSFXByID(int number) {
    // The profile is read for each sound, so a changed setting counts from the next sound on.
    if (CUserProfile::instance()->getEffectMusic() == 0) return;
    QVAudioHelper::playSoundEffect(TAVConfig::SOUND_SFX + "sfx_" + std::to_string(number) + ".m4a");
}
