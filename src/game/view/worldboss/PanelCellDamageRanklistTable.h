#pragma once

#include "game/view/list/ListLayer.h"
#include "game/view/worldboss/PanelCellDamageRanklistData.h"

/// Who has hurt the world boss most, from the first on.
class PanelCellDamageRanklistTable : public ListLayer<PanelCellDamageRanklistData> {
public:
    void updateDamageRankList(const std::vector<engine::Ref<TAVWorldBossDamage>>& entries) {
        showRecords(entries, NullRecord::IsLeftOut);
    }
};
