/*
 * Declares a screen that is also the listener of the dialogs it opens, so it has to outlive them
 * while their buttons can still be pressed.
 */
#pragma once

#include "devtools/screen/ScreenTest.h"
#include "game/view/popup/PanelConfirmListener.h"

/// Questions to the player, with all their buttons.
class ConfirmViewTest : public ScreenTest, public PanelConfirmListener {
public:
    static const char* getName() { return "ConfirmView"; }
    static ConfirmViewTest* create() { return new ConfirmViewTest; }

    ConfirmViewTest();

    void confrimOkPressed(PanelConfirm* dialog) override;
    void confrimCancelPressed(PanelConfirm* dialog) override;
};
