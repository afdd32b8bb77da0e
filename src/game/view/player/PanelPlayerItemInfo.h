#pragma once

#include "game/data/item/TAVPlayerItem.h"
#include "game/view/PanelBase.h"

/// All about an item that the player owns.
class PanelPlayerItemInfo : public PanelBase {
public:
    static PanelPlayerItemInfo* createView();

    void setIsInBag(bool isInBag);
    void refreshViewByPlayerItem(TAVPlayerItem* item);
    static engine::Ref<TAVPlayerItem> getNextLevelPlayerItem(const TAVPlayerItem* item);
};
