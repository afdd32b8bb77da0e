#pragma once

#include "platform/engine/tree/Layer.h"

/// An item as a square icon of 64 x 64. A tap tells about it.
class PanelItemIconNew : public engine::Layer {
public:
    static PanelItemIconNew* createView();
    void setIconView(int itemId, int count, bool showCount);
};
