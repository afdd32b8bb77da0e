/*
 * Builds the page with the battle's result first and then the popup around it, so without a page
 * no popup is made and the caller gets null.
 */
#include "game/view/guild/TAVGuildBattleResultPopupView.h"

TAVGuildBattleResultPopupView* TAVGuildBattleResultPopupView::create() {
    PanelGuildBattleResultView* content = PanelGuildBattleResultView::createView();
    return content ? engine::autoreleased(new TAVGuildBattleResultPopupView(content)) : nullptr;
}

TAVGuildBattleResultPopupView::TAVGuildBattleResultPopupView(PanelGuildBattleResultView* content)
    : m_content(content) {
    setTitle("战斗结果");
    getContentLayer()->addChild(m_content);
}
