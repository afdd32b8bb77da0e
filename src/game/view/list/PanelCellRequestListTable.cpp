/*
 * Hands requests to the list, leaving null entries out.
 */
#include "game/view/list/PanelCellRequestListTable.h"

#include "game/view/list/PanelCellRequestListData.h"

void PanelCellRequestListTable::updateReqList(const std::vector<TAVReqData*>& requests) {
    showRecords(requests, NullRecord::IsLeftOut);
}
