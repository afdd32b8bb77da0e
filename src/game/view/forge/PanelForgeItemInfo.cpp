#include "game/view/forge/PanelForgeItemInfo.h"

#include "engine/util/NotBuilt.h"

PanelForgeItemInfo* PanelForgeItemInfo::createView() {
    notBuilt("PanelForgeItemInfo::createView");
    return nullptr;
}

void PanelForgeItemInfo::setKind(int /*kind*/) {
    notBuilt("PanelForgeItemInfo::setKind");
}

void PanelForgeItemInfo::refreshViewByPlayerItem(TAVPlayerItem* /*item*/) {
    notBuilt("PanelForgeItemInfo::refreshViewByPlayerItem");
}
