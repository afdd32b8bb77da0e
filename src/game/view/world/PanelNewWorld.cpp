#include "game/view/world/PanelNewWorld.h"

#include "engine/util/NotBuilt.h"

void PanelNewWorld::setAutoMove() {
    notBuilt("PanelNewWorld::setAutoMove");
}

void PanelNewWorld::updatePlayerInfo() {
    notBuilt("PanelNewWorld::updatePlayerInfo");
}
