#include "game/view/popup/MenuPopupView.h"

#include "engine/util/NotBuilt.h"

MenuPopupView* MenuPopupView::create() {
    return engine::createWithInit<MenuPopupView>();
}

MenuPopupView::MenuPopupView() : TAVBasePopupView(PopupType::Middle, false, false) {}

void MenuPopupView::initContent(const std::vector<std::string>& /*options*/, int /*columns*/) {
    notBuilt("MenuPopupView::initContent");
}

void MenuPopupView::onEnter() {
    TAVBasePopupView::onEnter();
}

void MenuPopupView::cellSelected(QVCellDataGroup* /*group*/, QVBaseCellData* /*data*/) {
    notBuilt("MenuPopupView::cellSelected");
}
