#include "devtools/widget/ServerListPopupView.h"

#include "devtools/mock/TAVMock.h"
#include "game/data/login/TAVRegion.h"
#include "game/view/login/TAVRegionListTableView.h"

ServerListPopupView::ServerListPopupView() {
    auto* list = engine::autoreleased(new TAVRegionListTableView);
    list->setContentSize(getContentLayer()->contentSize());
    list->setPosition(40, 10);
    list->initTable();
    std::vector<engine::Ref<TAVRegion>> regions;
    TAVMock::setupRegionInfo(regions);
    list->updateRegionList(regions);
    getContentLayer()->addChild(list);
}
