#pragma once

#include "game/view/LayoutView.h"

/// An empty row of a list of items, as its layout file describes it.
class PanelSimpleDemo : public LayoutView<PanelSimpleDemo> {
public:
    static constexpr const char* LAYOUT = "cellItemList";
    static const LayoutBindings<PanelSimpleDemo> s_bindings;
};
