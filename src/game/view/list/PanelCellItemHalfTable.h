#pragma once

#include "game/view/list/ListLayer.h"

class PanelCellItemHalfData;
class TAVPlayerItem;

/// Items in two columns.
class PanelCellItemHalfTable : public ListLayer<PanelCellItemHalfData> {
public:
    PanelCellItemHalfTable() : ListLayer(2) {}

    /// From the first one on. With tips, a mark shows what can be forged.
    void updateCellItemHalfList(const std::vector<TAVPlayerItem*>& items, bool tips);
};
