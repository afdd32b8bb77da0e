#pragma once

#include "game/view/list/ListLayer.h"

class PanelCellRequestListData;
class TAVReqData;

/// What other players ask of this one.
class PanelCellRequestListTable : public ListLayer<PanelCellRequestListData> {
public:
    void updateReqList(const std::vector<TAVReqData*>& requests);
};
