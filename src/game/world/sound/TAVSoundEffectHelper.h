#pragma once

#include <map>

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
    TAVSoundEffectHelper();
    template <class Key>
    void play(const std::map<Key, int>& table, const Key& key);

    std::map<int, int> m_effects;
    std::map<int, int> m_attacks;
};
