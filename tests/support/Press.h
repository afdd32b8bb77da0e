#pragma once

#include <string>

#include "platform/engine/control/Button.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"
#include "tests/support/Shown.h"

/// Presses the front-most button with this title, or else the front-most label with this text, such as a row
/// of a list. It first gives a new window the time to open. False when there is neither.
inline bool pressWhatSays(const std::string& text) {
    constexpr int kFramesOfOpening = 20;
    engine::TestDriver::frames(kFramesOfOpening);
    const engine::Scene* scene = engine::Director::instance()->runningScene();
    if (!scene) return false;
    engine::Node* found = nullptr;
    for (engine::Label* label : shown<engine::Label>(scene))
        if (label->getString() == text) found = label;
    for (engine::Button* button : shown<engine::Button>(scene))
        if (button->title() == text) found = button;
    if (found) engine::TestDriver::tap(found);
    return found;
}
