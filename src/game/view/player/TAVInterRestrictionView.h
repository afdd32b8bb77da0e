#pragma once

#include "game/view/popup/TAVBasePopupView.h"

/// A chart of the jobs: which one has the better of which.
class TAVInterRestrictionView : public TAVBasePopupView {
public:
    static TAVInterRestrictionView* create();
    TAVInterRestrictionView();
};
