#pragma once

#include <vector>

#include "game/data/item/TAVPlayerItem.h"
#include "platform/engine/base/Ref.h"

/// The red dots on the menus.
class WorldMenuTipsMgr {
public:
    static WorldMenuTipsMgr* instance();

    enum Menu { PlayerSkill = 0, PetSkill = 1, Nearby = 2, Mail = 3, Forge = 4, Blessing = 5, Guild = 6 };
    void checkMenuTips(int menu);
    void clear();

    std::vector<engine::Ref<TAVPlayerItem>> forgeableItems;  ///< The player has all that they take.
    bool hasGuildApply = false;                              ///< Somebody wants to join the guild.
    bool reqGuildApplyList = true;                           ///< The list of applicants is out of date.
};
