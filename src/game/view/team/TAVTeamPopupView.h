#pragma once

#include "platform/engine/tree/Layer.h"

/// The own team, and what its members can do.
class TAVTeamPopupView : public engine::Layer {
public:
    static TAVTeamPopupView* create();  ///< Null when it can't be made.
};
