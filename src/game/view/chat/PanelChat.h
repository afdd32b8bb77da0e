#pragma once

#include "platform/engine/tree/Layer.h"

/// The chat, which slides in over the map.
class PanelChat : public engine::Layer {
public:
    static PanelChat* createView();  ///< Null when it can't be made.
    void doEnterAction();
    void doExitAction();  ///< It hides, and is kept for the next time.
};
