/*
 * Fills a layout with one item, experience and money. While the layout loads, each member and
 * handler name is first reported to `PanelInitHelper` and then bound as usual by `LayoutView`.
 * `onLoadCompleted` prints the collected draft, so the reports have to come before it.
 */
#include "game/view/popup/PanelItemGetPop.h"

#include "game/data/item/TAVItem.h"
#include "game/data/tables/CGameData.h"
#include "game/view/PanelInitHelper.h"
#include "game/view/item/PanelItemIconNew.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelItemGetPop> PanelItemGetPop::s_bindings = {
    member("lblExp", &PanelItemGetPop::m_lblExp),           member("lblMoney", &PanelItemGetPop::m_lblMoney),
    member("lblItemName", &PanelItemGetPop::m_lblItemName), member("itemIcon", &PanelItemGetPop::m_itemIcon),
    handler("okPressed", &PanelItemGetPop::onOkPressed),
};

void PanelItemGetPop::show(int itemId, int count, int experience, int money) {
    constexpr bool kShowCount = true;
    setVisible(true);
    setText(m_lblExp, std::to_string(experience));
    setText(m_lblMoney, std::to_string(money));

    setText(m_lblItemName, CGameData::instance()->getItem(itemId)->name);

    PanelItemIconNew* icon = PanelItemIconNew::createView();
    // The texts are already set at this point, so they appear even when there is no icon or no
    // place for it.
    if (!icon || !m_itemIcon) return;
    icon->setIconView(itemId, count, kShowCount);
    // Removes the icon of an earlier call, so that icons do not pile up.
    m_itemIcon->removeAllChildren();
    m_itemIcon->addChild(icon);
}

bool PanelItemGetPop::assignMember(engine::Object* target, const char* name, engine::Node* node) {
    PanelInitHelper::instance()->addMemberVar(node, name);
    return LayoutView::assignMember(target, name, node);
}

engine::ControlHandler PanelItemGetPop::resolveControl(engine::Object* target, const char* name) {
    PanelInitHelper::instance()->addSelector(name);
    return LayoutView::resolveControl(target, name);
}

void PanelItemGetPop::onLoadCompleted() {
    PanelInitHelper::instance()->printDraft("PanelitemGetPop");
    // `show` writes the amount into this label but does not make it visible.
    setShown(m_lblMoney, false);
}

void PanelItemGetPop::onOkPressed() {
    TAVBasePopupView::closeAround(this);
}
