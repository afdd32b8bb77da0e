#pragma once

#include "platform/engine/tree/Layer.h"

/// What an NPC says, with the player's answers below it: the content of a TAVBasicDialogPopupView.
class PanelBasicDialog : public engine::Layer {
public:
    enum ViewType { Plain = 0, Choice = 1 };  ///< One reply, or answers that lead to different places.
};
