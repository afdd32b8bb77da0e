#include "game/view/login/TAVRegionListPopupView.h"

#include "game/data/login/TAVRegion.h"
#include "game/net/login/CLoginContext.h"
#include "game/view/login/TAVRegionListTableView.h"

TAVRegionListPopupView::TAVRegionListPopupView()
    : TAVBasePopupView(PopupType::Middle), m_list(engine::adopt(new TAVRegionListTableView)) {
    constexpr float kMargin = 40;
    setTitle("请选择区 ");
    setTouchEnabled(true);
    m_list->setContentSize(getContentLayer()->contentSize());
    m_list->setPosition({kMargin, 0});
    m_list->initTable();
    getContentLayer()->addChild(m_list);
}

void TAVRegionListPopupView::updateRegionList() {
    updateRegionList(CLoginContext::instance()->getRegionList());
}

void TAVRegionListPopupView::updateRegionList(const std::vector<engine::Ref<TAVRegion>>& regions) {
    m_list->updateRegionList(regions);
}

void TAVRegionListPopupView::setListener(QVCellDataGroupListener* listener) {
    m_list->setListener(listener);
}
