/*
 * Shows the bag as a grid with tabs, next to the details of the selected item, and lets the player
 * buy slots. refreshBagLayer does the main work: it filters and sorts the bag for m_selectedTab,
 * refills the grid and then updates the details. The selection is kept in the grid alone, and
 * getSelectedItem reads it from there. setMyBagView redraws with the scroll offset kept, while
 * onTabPressed doesn't carry the offset over and selects the first item.
 */
#include "game/view/player/PanelPlayerBag.h"

#include <algorithm>

#include "game/data/config/TAVGameCfg.h"
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/requests/BagRequests.h"
#include "game/view/player/PanelCellItemIconTable.h"
#include "game/view/player/PanelPlayerItemInfo.h"
#include "game/view/player/UseEggAniLayer.h"
#include "game/view/popup/Popups.h"
#include "game/view/scene/SceneLayer.h"
#include "game/view/widget/Texts.h"
#include "game/world/CWorld.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

const LayoutBindings<PanelPlayerBag> PanelPlayerBag::s_bindings = {
    members("tab%d", 1, &PanelPlayerBag::m_tabs),
    member("bagSize", &PanelPlayerBag::m_bagSize),
    member("bagLayer", &PanelPlayerBag::m_bagLayer),
    member("itemInfoLayer", &PanelPlayerBag::m_itemInfoLayer),
    handler("onBuyBagPressed", &PanelPlayerBag::onBuyBagPressed),
    handler("onTabPressed", &PanelPlayerBag::onTabPressed),
};

namespace {

// The question in onBuyBagPressed has this number written into its text, so both must change
// together.
constexpr int kSlotsPerPurchase = 6;

/// The kind of items in each tab. The first tab shows all items, and then the free slots.
constexpr bool (TAVItem::*kKinds[])() const = {nullptr,         &TAVItem::enableEquip, &TAVItem::isMaterial,
                                               &TAVItem::isGem, &TAVItem::isChest,     &TAVItem::isOther};

bool isDisplay(size_t tab, const TAVPlayerItem* item) {
    if (tab == 0) return true;
    // A null item is a free slot, which belongs to the first tab alone.
    return item && (item->getItem()->*kKinds[tab])();
}

/// Items with higher ids come first. Items with the same id stay in the order of their slots.
std::vector<TAVPlayerItem*> itemsOf(const TAVBag& bag, size_t tab) {
    std::vector<TAVPlayerItem*> items;
    for (int16_t slot = TAVBag::FIRST_BAG_SLOT; slot <= bag.getBagEnd(); ++slot) {
        TAVPlayerItem* item = bag.getPlayerItemBySlotPos(slot);
        if (isDisplay(tab, item)) items.push_back(item);
    }
    // The free slots go to the end first, so the sort compares real items only. Both steps are
    // stable: slots with the ids 5, free, 9, 5 become 9, then the 5 of the first slot, the 5 of
    // the last slot, and free.
    const auto free = std::ranges::stable_partition(items, [](const auto* item) { return item != nullptr; });
    std::stable_sort(items.begin(), free.begin(), TAVPlayerItem::sortPlayerItemByItemID);
    return items;
}

}  // namespace

void PanelPlayerBag::onLoadCompleted() {
    constexpr engine::Color3 kWhite{255, 255, 255}, kBlack{0, 0, 0}, kBrown{72, 32, 17};
    constexpr float kTabOutline = 0.8f, kSizeOutline = 1;
    for (engine::Button* tab : m_tabs) Texts::setButtonLabelStroke(tab, kWhite, kBlack, kTabOutline);
    Texts::setLabelTTFStroke(m_bagSize, kBrown, kSizeOutline);
    // The grid and the details must exist before setMyBagView fills them, and selectFirst needs
    // the rows, so it comes last.
    addGrid();
    addItemInfo();
    highlightTab();
    setMyBagView();
    // setMyBagView has just restored an offset that was read from the empty grid, so the first row
    // is brought into view here.
    if (m_grid) m_grid->resetTableContentOffset();
    selectFirst();
}

void PanelPlayerBag::addGrid() {
    if (!m_bagLayer) return;
    m_grid = addListTo<PanelCellItemIconTable>(*this, m_bagLayer->boundingBox(), this);
}

void PanelPlayerBag::addItemInfo() {
    if (!m_itemInfoLayer) return;
    m_itemInfo = PanelPlayerItemInfo::createView();
    if (m_itemInfo) m_itemInfoLayer->addChild(m_itemInfo);
}

// ---- What it shows

void PanelPlayerBag::setMyBagView() {
    constexpr bool kKeepOffset = true;
    refreshBagLayer(kKeepOffset);
    refreshBagSize();
}

void PanelPlayerBag::refreshBagLayer(bool keepOffset) {
    const TAVBag* bag = CWorld::instance()->getMyPlayerBag();
    if (!bag || !m_grid) return;
    const std::vector<TAVPlayerItem*> items = itemsOf(*bag, m_selectedTab);
    // Read before the refill, which may move the grid.
    const engine::Point offset = m_grid->getTableContentOffset();
    m_grid->updateCellItemIconList(items);
    if (keepOffset) m_grid->setTableContentOffset(offset);
    // While m_isUsedUp is set, no item may stay selected. selectFirst keeps to the same rule, and
    // the details then get null.
    if (m_isUsedUp) m_grid->selectNothing();
    // The selected place may now hold another item or none, so the details are always read again.
    refreshItemInfoView();
}

void PanelPlayerBag::refreshBagSize() {
    const TAVBag* bag = CWorld::instance()->getMyPlayerBag();
    if (!bag) return;
    const int slots = bag->getSlotCount();
    // Shows the used slots and the total: 30 slots with 4 free give 26／30.
    setText(m_bagSize, engine::formatted("背包容量：%d／%d", slots - bag->getFreePosSize(), slots));
}

void PanelPlayerBag::refreshItemInfoView() {
    if (m_itemInfo) m_itemInfo->refreshViewByPlayerItem(getSelectedItem());
}

// ---- Tabs and selection

void PanelPlayerBag::onTabPressed(engine::Object* sender) {
    constexpr bool kKeepOffset = true;
    // The projection turns each tab into a plain Object pointer, so that it can be compared with
    // the sender. A sender that isn't one of the tabs leads to the first tab.
    const auto pressed =
        std::ranges::find(m_tabs, sender, [](const auto& tab) -> engine::Object* { return tab; });
    m_selectedTab = pressed == m_tabs.end() ? 0 : static_cast<size_t>(pressed - m_tabs.begin());
    highlightTab();
    refreshBagLayer(!kKeepOffset);
    selectFirst();
}

void PanelPlayerBag::highlightTab() {
    for (size_t i = 0; i < m_tabs.size(); ++i)
        if (m_tabs[i]) m_tabs[i]->setHighlighted(i == m_selectedTab);
}

void PanelPlayerBag::cellSelected(QVCellDataGroup* group, QVBaseCellData* /*data*/) {
    setSelectIndex(group->getSelectedIndex());
}

void PanelPlayerBag::setSelectIndex(int index) {
    if (m_grid) m_grid->select(index);
    refreshItemInfoView();
}

void PanelPlayerBag::setSelectedItem(const TAVPlayerItem* item) {
    if (!m_grid) return;
    setSelectIndex(item ? m_grid->rowOf(PanelCellItemIconData::idOf(item)) : PanelCellItemIconTable::NOWHERE);
}

TAVPlayerItem* PanelPlayerBag::getSelectedItem() const {
    const PanelCellItemIconData* cell = m_grid ? m_grid->getSelectedData() : nullptr;
    // Null means either that nothing is selected or that the selected cell is a free slot.
    return cell ? cell->getPlayerItem() : nullptr;
}

/// Selects the first item. In an empty tab nothing is selected.
void PanelPlayerBag::selectFirst() {
    if (m_isUsedUp) return;
    setSelectIndex(0);
    // Items stand before free slots, so the first cell lacks an item only if the tab has none at
    // all.
    if (m_grid && !getSelectedItem()) m_grid->selectNothing();
}

// ---- More slots

void PanelPlayerBag::onBuyBagPressed() {
    constexpr int kQuestion = 0;
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return;
    // The price is looked up by the count after the purchase: a BagGridCount of 12 asks for the
    // cost of 18.
    const int price = TAVGameCfg::getBuyBagCost(player->get(TAVAttrID::BagGridCount) + kSlotsPerPurchase);
    Popups::showConfirm(scene(), kQuestion, engine::formatted("花费%d钻石增加6格背包栏？", price),
                        !Popups::kHasCloseButton, Popups::kTwoButtons, !Popups::kRed, this);
}

void PanelPlayerBag::confrimOkPressed(PanelConfirm* /*dialog*/) {
    constexpr int8_t kOnce = 1;
    // The request carries the number of purchases, not the price that the player saw.
    BagRequests::sendBuyBag(kOnce);
}

// ---- Eggs

/// Covers the running scene, whatever it shows.
void PanelPlayerBag::playPetEggAni() {
    // The egg is found through the selection, so this must run while it is still selected. With
    // another item or none, nothing happens.
    const TAVPlayerItem* selected = getSelectedItem();
    const TAVItem* item = selected ? selected->getItem() : nullptr;
    if (!item || !item->isPetEgg()) return;
    UseEggAniLayer* hatching = UseEggAniLayer::create();
    engine::Director::instance()->runningScene()->addChild(hatching, SceneLayer::Foreground);
    // For an egg, value1 holds the id of the pet.
    hatching->setPetID(item->value1);
}
