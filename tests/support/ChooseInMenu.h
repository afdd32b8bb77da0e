#pragma once

#include "tests/support/Screen.h"

/// Presses this entry of the menu that is open. A view behind it may have a button of the same title.
inline void chooseInMenu(const std::string& text) {
    constexpr int kFramesOfOpening = 20;
    engine::TestDriver::frames(kFramesOfOpening);
    engine::Label* found = nullptr;
    for (engine::Label* label : Screen::all<engine::Label>())
        if (label->getString() == text) found = label;
    ASSERT_TRUE(found) << text;
    engine::TestDriver::tap(found);
}
