#pragma once

#include <map>

/// The sounds of battles. Skills and attacks have ids of their own; tables translate these ids into the
/// numbers of sound files. An id without a sound is silent. Everything is silent while the player has
/// switched off the effects.
class TAVSoundEffectHelper {
public:
    static TAVSoundEffectHelper* instance();

    void playSoundEffect(int effectID);  ///< The sound of a skill.
    void playSoundAttack(int key);
    void playSpecialSoundEffect(int first, int second);
    void playSFXByID(int number);  ///< A sound file.

    // Called when the instance is made
    void loadEffectSfxData();
    void loadAttackSfxData();

private:
    TAVSoundEffectHelper();
    template <class Key>
    void play(const std::map<Key, int>& table, const Key& key);

    std::map<int, int> m_effects;
    std::map<int, int> m_attacks;
};
