#pragma once

#include "game/view/popup/TAVBasePopupView.h"

/// A large popup whose content is black, to see how far it reaches.
class TAVDemo1PopupView : public TAVBasePopupView {
public:
    TAVDemo1PopupView();
};
