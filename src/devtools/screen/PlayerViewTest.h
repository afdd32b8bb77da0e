#pragma once

#include "devtools/screen/ScreenTest.h"

/// The player's bag, skills and settings, and the effects of a new level or menu.
class PlayerViewTest : public ScreenTest {
public:
    static const char* getName() { return "PlayerView"; }
    static PlayerViewTest* create() { return new PlayerViewTest; }

    PlayerViewTest();

private:
    void showOpenMenuAni();
    void openItemIcons();
};
