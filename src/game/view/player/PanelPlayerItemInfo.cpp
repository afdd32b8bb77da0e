#include "game/view/player/PanelPlayerItemInfo.h"

#include "engine/util/NotBuilt.h"

PanelPlayerItemInfo* PanelPlayerItemInfo::createView() {
    notBuilt("PanelPlayerItemInfo::createView");
    return nullptr;
}

void PanelPlayerItemInfo::setIsInBag(bool /*isInBag*/) {
    notBuilt("PanelPlayerItemInfo::setIsInBag");
}

void PanelPlayerItemInfo::refreshViewByPlayerItem(TAVPlayerItem* /*item*/) {
    notBuilt("PanelPlayerItemInfo::refreshViewByPlayerItem");
}

engine::Ref<TAVPlayerItem> PanelPlayerItemInfo::getNextLevelPlayerItem(const TAVPlayerItem* /*item*/) {
    notBuilt("PanelPlayerItemInfo::getNextLevelPlayerItem");
    return nullptr;
}
