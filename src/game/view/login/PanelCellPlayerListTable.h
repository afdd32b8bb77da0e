#pragma once

#include "game/view/list/ListLayer.h"
#include "game/view/login/PanelCellPlayerListData.h"

/// The characters of an account, one below the other.
class PanelCellPlayerListTable : public ListLayer<PanelCellPlayerListData> {
public:
    void updateCellPlayerListList(const std::vector<engine::Ref<TAVPlayer>>& players) {
        showRecords(players, NullRecord::EndsTheList);
    }
};
