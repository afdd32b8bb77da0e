#pragma once

#include "game/view/LayoutView.h"

/// A row of a list of items as its layout has it, with nothing filled in.
class PanelSimpleDemo : public LayoutView<PanelSimpleDemo> {
public:
    static constexpr const char* LAYOUT = "cellItemList";
    static const LayoutBindings<PanelSimpleDemo> s_bindings;
};
