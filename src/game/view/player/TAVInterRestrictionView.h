#pragma once

#include "game/view/popup/TAVBasePopupView.h"

/// A chart that shows which job is strong against which other job.
class TAVInterRestrictionView : public TAVBasePopupView {
public:
    static TAVInterRestrictionView* create();
    TAVInterRestrictionView();
};
