#include "game/view/popup/MenuPopupView.h"

#include "game/view/list/PanelCellMenuData.h"
#include "game/view/list/PanelCellMenuTable.h"

MenuPopupView* MenuPopupView::create() {
    return engine::createWithInit<MenuPopupView>();
}

MenuPopupView::MenuPopupView() : TAVBasePopupView(PopupType::Middle) {}

void MenuPopupView::initContent(const std::vector<std::string>& options, int columns) {
    if (m_table) m_table->removeFromParent();
    m_table = engine::autoreleased(new PanelCellMenuTable(columns));
    m_table->setContentSize(getContentLayer()->contentSize());
    m_table->initTable();
    m_table->setListener(this);
    m_table->updateMenuList(options);
    getContentLayer()->addChild(m_table);
}

void MenuPopupView::onEnter() {
    TAVBasePopupView::onEnter();
    if (m_table) m_table->reloadData();  // only filled rows know how large they are
}

void MenuPopupView::cellSelected(QVCellDataGroup* /*group*/, QVBaseCellData* data) {
    const auto* option = dynamic_cast<PanelCellMenuData*>(data);
    if (option && listener) listener->onMenuSelected(this, option->getMenu());
}
