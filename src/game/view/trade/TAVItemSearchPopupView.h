#pragma once

#include "game/view/popup/TAVBasePopupView.h"

/// Searches the trade house.
class TAVItemSearchPopupView : public TAVBasePopupView {
public:
    static TAVItemSearchPopupView* create();
    TAVItemSearchPopupView();
};
