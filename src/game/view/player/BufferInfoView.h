#pragma once

#include "game/view/popup/TAVBasePopupView.h"

/// A picture that explains which buffs there are and where they come from.
class BufferInfoView : public TAVBasePopupView {
public:
    static BufferInfoView* create();
    BufferInfoView();
};
