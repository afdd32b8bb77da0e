#pragma once

#include "game/view/popup/TAVBasePopupView.h"

/// The smallest popup there can be: a frame and a text.
class MyPopupView : public TAVBasePopupView {
public:
    MyPopupView();
};
