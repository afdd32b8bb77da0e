#pragma once

#include "platform/engine/tree/Layer.h"

/// The menus and signs around the map.
class PanelNewWorld : public engine::Layer {
public:
    void setAutoMove();       ///< Walks to the target of the present mission.
    void updatePlayerInfo();  ///< Level, VIP and face.
};
