/*
 * Passes regions and a listener on to the table made in the constructor. The regions come from the
 * caller or, without an argument, from the login context.
 */
#include "game/view/login/TAVRegionListPopupView.h"

#include "game/data/login/TAVRegion.h"
#include "game/net/login/CLoginContext.h"
#include "game/view/login/PanelCellServer.h"

TAVRegionListPopupView::TAVRegionListPopupView() : TAVBasePopupView(PopupType::Middle) {
    constexpr engine::Point kCorner{40, 0};
    setTitle("请选择区 ");
    setTouchEnabled(true);
    engine::Layer& content = *getContentLayer();
    // The other methods use m_list without a test, so it has to be set here.
    m_list = addListTo<TAVRegionListTableView>(content, {kCorner, content.contentSize()});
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
