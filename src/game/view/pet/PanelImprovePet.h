/*
 * Combines a layout with the item handling of PetItemList; the constructor supplies which items
 * are listed.
 */
#pragma once

#include "game/view/LayoutView.h"
#include "game/view/pet/PetItemList.h"

/// Items that make a pet stronger.
class PanelImprovePet : public LayoutView<PanelImprovePet, PetItemList> {
public:
    static constexpr const char* LAYOUT = "improvePet";
    static const LayoutBindings<PanelImprovePet> s_bindings;

    PanelImprovePet();
};
