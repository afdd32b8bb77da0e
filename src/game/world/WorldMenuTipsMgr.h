#pragma once

#include <vector>

#include "game/data/TAVPlayerItem.h"
#include "platform/engine/base/Ref.h"

/// The red dots on the menus.
class WorldMenuTipsMgr {
public:
    static WorldMenuTipsMgr* instance();

    void checkMenuTips(int menu);  ///< 0 player skill, 1 pet skill, 2 nearby, 3 mail, 4 forge, 5 donation and
                                   ///< prayer, 6 guild.

    std::vector<engine::Ref<TAVPlayerItem>> forgeableItems;  ///< The player has all that they take.
    bool hasGuildApply = false;                              ///< Somebody wants to join the guild.
    bool reqGuildApplyList = true;                           ///< The list of applicants is out of date.
};
