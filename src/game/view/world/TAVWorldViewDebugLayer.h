#pragma once

#include <string>

#include "platform/engine/tree/Layer.h"

/// Buttons for developers: the cheat console and a way out of the world.
class TAVWorldViewDebugLayer : public engine::Layer {
public:
    static TAVWorldViewDebugLayer* create();  ///< Null when it can't be made.

    void onCheatPressed();  ///< Each time another console, in front of the last one.
    void onLogoutPressed();

private:
    TAVWorldViewDebugLayer();

    void addButton(const std::string& title, const engine::Point& position,
                   void (TAVWorldViewDebugLayer::*press)());
};
