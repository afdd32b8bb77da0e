#pragma once

#include <cstdint>
#include <string>

#include "game/battle/TAVAniControlShowDamage.h"

class TAVAniControlGroup;

namespace engine {
class Node;
}

/// Steps that belong together, and the signs of statuses.
class TAVBattleAniHelper {
public:
    static void move(TAVAniControlGroup* group, int8_t actor, int8_t target);      ///< Runs there.
    static void moveBack(TAVAniControlGroup* group, int8_t actor, int8_t target);  ///< And home again.
    static void runIn(TAVAniControlGroup* group, int8_t position);  ///< From off screen to his place.

    /// A blow by itself; a sprite of 0 has no spark. The last one of a round changes the bar, too.
    static void showDamage(TAVAniControlGroup* group, int8_t position, int32_t value, int32_t sprite);
    static void showDamageLastHit(TAVAniControlGroup* group, int8_t position, int32_t value, int32_t sprite,
                                  TAVAniControlShowDamage::Weight weight = TAVAniControlShowDamage::Normal);

    static constexpr char sCharacterOffset = 'a';  ///< Of status 1 in the sheet of icons.
    static char getStatusCharacter(int32_t status) {
        return static_cast<char>(status - 1 + sCharacterOffset);
    }
    static engine::Node* createBuffGroup(const std::string& text);  ///< Null without the sheet.
};
