#include "game/view/list/PanelCellRequestListTable.h"

#include "game/view/list/PanelCellRequestListData.h"

void PanelCellRequestListTable::updateReqList(std::vector<TAVReqData*> requests) {
    std::erase(requests, nullptr);
    showRecords(requests);
}
