#pragma once

#include "platform/engine/tree/Layer.h"

/// The player's money, along the lower edge of a window.
class PanelMoneyBar : public engine::Layer {
public:
    static PanelMoneyBar* createView();
};
