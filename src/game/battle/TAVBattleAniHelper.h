#pragma once

#include <cstdint>
#include <string>

#include "game/battle/TAVAniControlShowDamage.h"

class TAVAniControlGroup;

namespace engine {
class Node;
}

/// Adds steps to a group that belong together, and makes the icons of statuses.
class TAVBattleAniHelper {
public:
    /// The actor runs to the target.
    static void move(TAVAniControlGroup* group, int8_t actor, int8_t target);
    /// To his own position: he runs home.
    static void moveBack(TAVAniControlGroup* group, int8_t actor, int8_t target);
    /// From outside the screen to the position.
    static void runIn(TAVAniControlGroup* group, int8_t position);

    /// A blow lands. There is no spark when the sprite is 0. `showDamageLastHit` changes the bar, too.
    static void showDamage(TAVAniControlGroup* group, int8_t position, int32_t value, int32_t sprite);
    static void showDamageLastHit(TAVAniControlGroup* group, int8_t position, int32_t value, int32_t sprite,
                                  TAVAniControlShowDamage::Weight weight = TAVAniControlShowDamage::Normal);

    static constexpr char sCharacterOffset = 'a';  ///< The icon of status 1 in the sheet.
    static char getStatusCharacter(int32_t status) {
        return static_cast<char>(status - 1 + sCharacterOffset);
    }
    static engine::Node* createBuffGroup(const std::string& text);  ///< Null without the sheet.
};
