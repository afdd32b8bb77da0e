#pragma once

#include "game/view/PanelBase.h"

/// The bag.
class PanelPlayerBag : public PanelBase {
public:
    static PanelPlayerBag* createView();

    void setMyBagView();
    void playPetEggAni();
};
