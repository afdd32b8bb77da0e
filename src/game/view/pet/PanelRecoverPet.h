#pragma once

#include "game/view/LayoutView.h"
#include "game/view/pet/PetItemList.h"

/// Items that give a pet its hit points back.
class PanelRecoverPet : public LayoutView<PanelRecoverPet, PetItemList> {
public:
    static constexpr const char* LAYOUT = "recoverPet";
    static const LayoutBindings<PanelRecoverPet> s_bindings;

    PanelRecoverPet();
};
