/*
 * Puts a table of text options into a popup; a chosen row comes back through `cellSelected`, which
 * hands its text to the listener.
 */
#include "game/view/popup/MenuPopupView.h"

#include "game/view/list/PanelCellMenu.h"

MenuPopupView* MenuPopupView::create() {
    return engine::createWithInit<MenuPopupView>();
}

MenuPopupView::MenuPopupView() : TAVBasePopupView(PopupType::Middle) {}

void MenuPopupView::initContent(const std::vector<std::string>& options, int columns) {
    // A repeated call replaces the table instead of adding a second one.
    if (m_table) m_table->removeFromParent();
    m_table = addListTo<PanelCellMenuTable>(getContentLayer(), this, columns);
    m_table->updateMenuList(options);
}

void MenuPopupView::onEnter() {
    TAVBasePopupView::onEnter();
    if (m_table) m_table->reloadData();  // only filled rows know how large they are
}

void MenuPopupView::cellSelected(QVCellDataGroup* /*group*/, QVBaseCellData* data) {
    // Null for rows that hold another kind of data, which are ignored.
    const auto* option = dynamic_cast<PanelCellMenuData*>(data);
    if (option && listener) listener->onMenuSelected(this, option->getMenu());
}
