#pragma once

#include <cstdint>
#include <string>

namespace engine {
class Node;
}
class TAVDungeon;

/// What the views of dungeons share.
class DungeonViewHelper {
public:
    static std::string getDungeonIconPath(int32_t icon);
    static std::string getDungeonNameText(const TAVDungeon* dungeon);  ///< Empty for null.

    /// Closes the popup that a view lies in, without a question. The view may be gone then.
    static void removePopupAround(const engine::Node* view);
};
