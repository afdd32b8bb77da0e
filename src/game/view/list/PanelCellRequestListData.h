/*
 * Connects a request to the row view that shows it.
 */
#pragma once

#include "game/data/social/TAVReqData.h"
#include "game/view/list/PanelCellRequestList.h"
#include "game/view/list/ViewCellData.h"

/// What another player asks, in a list.
class PanelCellRequestListData : public ViewCellData<PanelCellRequestList> {
public:
    explicit PanelCellRequestListData(TAVReqData* request) : m_request(request) {}

    TAVReqData* getReqData() const { return m_request; }

private:
    void fill(PanelCellRequestList* view) override { view->setData(m_request); }

    // Kept here because the row's view is made anew and must be filled from it again.
    engine::Ref<TAVReqData> m_request;
};
