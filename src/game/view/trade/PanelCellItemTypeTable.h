/*
 * Gives the list of item kinds a typed call that hands the records to showRecords.
 */
#pragma once

#include <vector>

#include "game/view/list/ListLayer.h"
#include "game/view/trade/PanelCellItemTypeData.h"

/// Kinds of things to choose from.
class PanelCellItemTypeTable : public ListLayer<PanelCellItemTypeData> {
public:
    void updateCellItemList(const std::vector<TAVCellItemType>& types) {
        showRecords(types, NullRecord::IsARow);
    }
};
