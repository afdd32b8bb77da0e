/*
 * Declares the row view for a request, the data object that keeps the request, and the table that
 * lists them. The data passes its request to setData whenever the row is filled.
 */
#pragma once

#include "game/data/social/TAVReqData.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

/// A row of the list of requests from other players: to fight, to join a team or a guild.
class PanelCellRequestList : public LayoutView<PanelCellRequestList> {
public:
    static constexpr const char* LAYOUT = "cellRequest";
    static constexpr engine::Size ROW_SIZE{390, 70};
    static const LayoutBindings<PanelCellRequestList> s_bindings;

    void setData(TAVReqData* request);

    void onLoadCompleted() override;

private:
    engine::Weak<engine::Label> m_info;
};

class PanelCellRequestListData : public ViewCellData<PanelCellRequestList> {
public:
    explicit PanelCellRequestListData(TAVReqData* request) : m_request(request) {}

    // Gives the request behind a row, so that nobody needs to look it up by position.
    TAVReqData* getReqData() const { return m_request; }

private:
    void fill(PanelCellRequestList* view) override { view->setData(m_request); }

    engine::Ref<TAVReqData> m_request;
};

class PanelCellRequestListTable : public ListLayer<PanelCellRequestListData> {
public:
    void updateReqList(const std::vector<TAVReqData*>& requests) {
        // Null entries are left out, so positions can shift: of a, null, b the last becomes row 1,
        // not 2.
        showRecords(requests, NullRecord::IsLeftOut);
    }
};
