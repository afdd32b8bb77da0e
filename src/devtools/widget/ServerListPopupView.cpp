/*
 * Fills the popup's content layer with a table of regions that come from the mock data.
 */
#include "devtools/widget/ServerListPopupView.h"

#include "devtools/mock/TAVMock.h"
#include "game/data/login/TAVRegion.h"
#include "game/view/login/PanelCellServer.h"

ServerListPopupView::ServerListPopupView() {
    constexpr engine::Point kCorner{40, 10};
    engine::Layer& content = *getContentLayer();
    std::vector<engine::Ref<TAVRegion>> regions;
    // Fills the vector, which has to happen before the table is updated from it.
    TAVMock::setupRegionInfo(regions);
    addListTo<TAVRegionListTableView>(content, {kCorner, content.contentSize()})->updateRegionList(regions);
}
