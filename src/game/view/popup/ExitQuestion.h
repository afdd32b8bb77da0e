#pragma once

#include <string>

namespace engine {
class Node;
}
class PanelConfirmListener;

/// The back key where nothing is left to close: asks whether to end the game.
class ExitQuestion {
public:
    /// For the key listener of a scene. The phone's platform may have a question of its own; else the
    /// listener hears the answer.
    static void onKeyReleased(int code, engine::Node* parent, int tag, PanelConfirmListener* listener,
                              const std::string& question = "是否退出游戏？");
};
