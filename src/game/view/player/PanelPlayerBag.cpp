#include "game/view/player/PanelPlayerBag.h"

#include "engine/util/NotBuilt.h"

PanelPlayerBag* PanelPlayerBag::createView() {
    notBuilt("PanelPlayerBag::createView");
    return nullptr;
}

void PanelPlayerBag::setMyBagView() {
    notBuilt("PanelPlayerBag::setMyBagView");
}

void PanelPlayerBag::playPetEggAni() {
    notBuilt("PanelPlayerBag::playPetEggAni");
}
