#pragma once

#include "platform/engine/tree/Layer.h"

class PanelNewWorld;

/// What lies over the map: touches, and the player's menus.
class TAVWorldView : public engine::Layer {
public:
    PanelNewWorld* getPanelNewWorld();  ///< Null when its layout is missing.
};
