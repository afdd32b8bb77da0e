#pragma once

#include <string>

namespace engine {
class Node;
}
class PanelConfirmListener;

/// Asks whether to end the game, when the back key is pressed and nothing is left to close.
class ExitQuestion {
public:
    /// For the key listener of a scene. `listener` hears the answer, unless the platform asks with its own
    /// dialog.
    static void onKeyReleased(int code, engine::Node* parent, int tag, PanelConfirmListener* listener,
                              const std::string& question = "是否退出游戏？");
};
