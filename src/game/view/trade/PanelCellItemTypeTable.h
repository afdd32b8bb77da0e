#pragma once

#include <vector>

#include "game/view/list/ListLayer.h"
#include "game/view/trade/PanelCellItemTypeData.h"

/// Kinds of things to choose from.
class PanelCellItemTypeTable : public ListLayer<PanelCellItemTypeData> {
public:
    void updateCellItemList(const std::vector<TAVCellItemType>& types) {
        m_cellGroup.clearAllData();
        for (const TAVCellItemType& type : types)
            m_cellGroup.addData(engine::adopt(new PanelCellItemTypeData(type)));
        reloadData();
    }
};
