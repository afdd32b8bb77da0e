/*
 * Declares the single-column table of bag items.
 */
#pragma once

#include "game/view/list/ListLayer.h"

class PanelCellPlayerItemData;
class TAVPlayerItem;

/// Bag items to choose from.
class PanelCellPlayerItemTable : public ListLayer<PanelCellPlayerItemData> {
public:
    // Defined in the .cpp, where the row data class is complete.
    ~PanelCellPlayerItemTable() override;
    void updatePlayerItemList(const std::vector<TAVPlayerItem*>& items);
};
