#pragma once

#include "game/view/PanelBase.h"

/// The encyclopaedia of pets.
class PanelPetWiki : public PanelBase {
public:
    static PanelPetWiki* createView();  ///< Null when it can't be made.
    void refreshView();
};
