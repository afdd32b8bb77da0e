#pragma once

#include "game/view/list/ListLayer.h"
#include "game/view/login/TAVCellServerListData.h"

/// The regions, one below the other, in the order in which the server names them.
class TAVRegionListTableView : public ListLayer<TAVCellServerListData> {
public:
    void updateRegionList(const std::vector<engine::Ref<TAVRegion>>& regions) {
        showRecords(regions, NullRecord::EndsTheList);
    }
};
