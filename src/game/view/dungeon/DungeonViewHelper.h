#pragma once

#include <cstdint>
#include <string>

class TAVDungeon;

/// What the views of dungeons share.
class DungeonViewHelper {
public:
    static std::string getDungeonIconPath(int32_t icon);
    static std::string getDungeonNameText(const TAVDungeon* dungeon);  ///< Empty for null.
};
