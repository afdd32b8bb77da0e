/*
 * Gives the list of bag items a typed call that hands them to showRecords.
 */
#pragma once

#include <vector>

#include "game/view/list/ListLayer.h"
#include "game/view/trade/PanelCellSmallItemData.h"

/// Bag items in low rows.
class PanelCellSmallItemTable : public ListLayer<PanelCellSmallItemData> {
public:
    void updateCellItemList(const std::vector<engine::Ref<TAVPlayerItem>>& items) {
        showRecords(items, NullRecord::IsLeftOut);
    }
};
