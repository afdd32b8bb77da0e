#pragma once

#include "game/view/popup/TAVBasePopupView.h"

/// The smallest possible popup: a frame and a text.
class MyPopupView : public TAVBasePopupView {
public:
    MyPopupView();
};
