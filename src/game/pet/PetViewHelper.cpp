/*
 * Builds picture paths from numbers, without looking whether the file exists.
 */
#include "game/pet/PetViewHelper.h"

#include "platform/engine/base/Log.h"

using engine::formatted;

std::string PetViewHelper::getPetHeadIconFile(int icon) {
    return formatted("common/pethead/pet_%d.png", icon);
}

// Levels 1 to 3 have their own picture, any other falls back to 0: 2 gives word_r2.png, 4 and -1
// give word_r0.png.
std::string PetViewHelper::getPetRLevelPath(int8_t rLevel) {
    constexpr int kLast = 3;
    return formatted("game/gui/panelResources/pet/word_r%d.png", rLevel > 0 && rLevel <= kLast ? rLevel : 0);
}
