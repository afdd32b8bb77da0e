#pragma once

#include <vector>

#include "game/view/list/ListLayer.h"
#include "game/view/recharge/PanelCellRechargeData.h"

/// All that money buys, in two columns.
class PanelCellRechargeTable : public ListLayer<PanelCellRechargeData> {
public:
    PanelCellRechargeTable() : ListLayer(2) {}

    void updateCellRechargeList(
        const std::vector<engine::Ref<TAVPayInfo>>& offers) {  ///< From the first one on.
        showRecords(offers, NullRecord::IsLeftOut);
    }
};
