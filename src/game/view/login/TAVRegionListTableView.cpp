/*
 * Rebuilds the rows from a list of regions, then has the table draw them.
 */
#include "game/view/login/TAVRegionListTableView.h"

#include "engine/gui/QVGUI.h"
#include "game/data/TAVRegion.h"
#include "game/view/login/TAVCellServerListData.h"

void TAVRegionListTableView::initTable() {
    m_table = QVGUI::instance()->createTableView(this, &m_group);
}

void TAVRegionListTableView::updateRegionList(const std::vector<engine::Ref<TAVRegion>>& regions) {
    m_group.clearAllData();
    for (const auto& region : regions) {
        // A null entry ends the list: of A, null, B only A gets a row.
        if (!region) break;
        constexpr int kNoStatus = 0;
        m_group.addData(engine::adopt(new TAVCellServerListData(region->code, region->name, kNoStatus)));
    }
    if (m_table) m_table->reloadData();
}
