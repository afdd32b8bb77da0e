/*
 * Runs the blacksmith's pages: a tab picks the list, the list picks an item, and the item goes to
 * the info panel. Pages change the content by overriding refreshListByItem and passing their items
 * to showItems. List changes and selections both end in refreshItemInfo, which keeps the panel in
 * step with the selected row.
 */
#include "game/view/forge/PanelForgeBase.h"

#include "engine/gui/QVCellDataGroup.h"
#include "game/data/item/TAVBag.h"
#include "game/view/forge/PanelForgeItemInfo.h"
#include "game/view/list/PanelCellItemHalf.h"
#include "game/view/widget/Texts.h"
#include "game/world/CWorld.h"
#include "platform/engine/control/Button.h"

void PanelForgeBase::onLoadCompleted() {
    constexpr engine::Size kListSize{460, 300};
    constexpr engine::Color3 kWhite{255, 255, 255}, kBlack{0, 0, 0};
    constexpr float kOutlineWidth = 0.8f;
    for (engine::Button* tab : {m_tab1.get(), m_tab2.get()})
        Texts::setButtonLabelStroke(tab, kWhite, kBlack, kOutlineWidth);
    if (m_infoLayer) {
        m_info = PanelForgeItemInfo::createView();
        if (m_info) {
            // The kind must be known before the first item arrives, because it decides the texts
            // and the buttons of the panel.
            m_info->setKind(m_kind);
            m_info->setPosition(m_infoLayer->position());
            addChild(m_info);
        }
    }
    if (m_itemLayer)
        m_table = addListTo<PanelCellItemHalfTable>(*this, {m_itemLayer->position(), kListSize}, this);
    highlightTab();
    // Comes last, since it fills the list and the info panel that were made above.
    showTab();
}

// ---- Tabs

void PanelForgeBase::onTabPressed(engine::Object* sender) {
    const auto* button = dynamic_cast<engine::Button*>(sender);
    if (!button) return;
    // Pressing the open tab again sets the highlight but keeps the list and the selected row. The
    // button's tag is the tab's number, and 2 means the second tab.
    const bool isNew = button->tag() != m_tab;
    m_tab = button->tag();
    highlightTab();
    if (isNew) showTab();
}

void PanelForgeBase::highlightTab() {
    if (m_tab1) m_tab1->setHighlighted(!isSecondTabShown());
    if (m_tab2) m_tab2->setHighlighted(isSecondTabShown());
}

/// Selects the first item.
void PanelForgeBase::showTab() {
    // The rows must be there before the first one can be selected.
    refreshItemList();
    select(0);
}

// ---- The list

void PanelForgeBase::refreshItemList() {
    refreshListByItem(isSecondTabShown());
}

void PanelForgeBase::refreshListByItem(bool secondTab) {
    const TAVBag* bag = CWorld::instance()->getMyPlayerBag();
    // Without a bag the list stays as it is.
    if (bag) showItems(secondTab ? bag->getEquipPlayerItemListInBag() : bag->getEquipPlayerItemList(), false);
}

void PanelForgeBase::showItems(const std::vector<engine::Ref<TAVPlayerItem>>& items, bool tips) {
    if (m_table) m_table->updateCellItemHalfList({items.begin(), items.end()}, tips);
    // The new rows may no longer contain the item that the panel shows, so the panel is refreshed
    // along with them.
    refreshItemInfo();
}

void PanelForgeBase::cellSelected(QVCellDataGroup* group, QVBaseCellData* /*cell*/) {
    select(group->getSelectedIndex());
}

void PanelForgeBase::select(int row) {
    if (m_table) m_table->select(row);
    refreshItemInfo();
}

void PanelForgeBase::refreshItemInfo() {
    const PanelCellItemHalfData* selected = m_table ? m_table->getSelectedData() : nullptr;
    // With nothing selected the panel gets null and shows that there is no item.
    if (m_info) m_info->refreshViewByPlayerItem(selected ? selected->getPlayerItem() : nullptr);
}
