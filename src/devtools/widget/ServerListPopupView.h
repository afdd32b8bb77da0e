#pragma once

#include "game/view/popup/TAVBasePopupView.h"

/// A popup with the list of sample regions.
class ServerListPopupView : public TAVBasePopupView {
public:
    ServerListPopupView();
};
