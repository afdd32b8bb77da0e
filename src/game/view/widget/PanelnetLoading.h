#pragma once

#include "game/view/PanelBase.h"

/// Covers the screen while the player waits for the server. TAVLoadingBar shows it.
class PanelnetLoading : public PanelBase {
public:
    static PanelnetLoading* createView();
};
