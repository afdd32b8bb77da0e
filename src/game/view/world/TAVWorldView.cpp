#include "game/view/world/TAVWorldView.h"

#include "engine/util/NotBuilt.h"

PanelNewWorld* TAVWorldView::getPanelNewWorld() {
    notBuilt("TAVWorldView::getPanelNewWorld");
    return nullptr;
}
