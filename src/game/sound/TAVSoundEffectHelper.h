#pragma once

#include <map>
#include <string>
#include <utility>

/// The sounds of battles. What happens there has ids of its own; tables lead from them to the numbered sound
/// files. An id without a sound is silent, and so is everything while the player has effects switched off.
class TAVSoundEffectHelper {
public:
    static TAVSoundEffectHelper* instance();

    void playSoundEffect(int effectID);  ///< Of a skill.
    void playSoundAttack(int key);
    void playSpecialSoundEffect(int first, int second);
    void playSFXByID(int number);  ///< A sound file.

    // When the instance is made
    void loadEffectSfxData();
    void loadAttackSfxData();

private:
    using Table = std::map<int, int>;

    TAVSoundEffectHelper();
    void play(const Table& table, int key);

    Table m_effects;
    Table m_attacks;
};
