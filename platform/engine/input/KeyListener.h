#pragma once

#include <functional>

#include "platform/engine/input/InputListener.h"

namespace engine {

/// The phone's back key; on the desktop only Escape gives it.
constexpr int kBackKey = 8;

/// Hears every key release while its node is visible on stage.
class KeyListener : public InputListener {
public:
    static KeyListener* create();

    std::function<void(int code)> onReleased;
};

}  // namespace engine
