/*
 * Runs a shop page around one selected offer, which the table holds and getSelectedOffer() reads.
 * A touch on a row or a new list leads to refreshInfoView(), which fills in the details and then
 * calls refreshConsume() for the price. The price depends on the number in the edit box, so it is
 * also worked out again when editing ends. The derived page adds costs other than money, the
 * expiry time and the purchase. onLoadCompleted() must run before offers are shown, as it creates
 * the table and the box.
 */
#include "game/view/shop/OfferPage.h"

#include "engine/gui/QVCellDataGroup.h"
#include "engine/util/QVStringUtil.h"
#include "game/data/item/ItemInfoText.h"
#include "game/data/item/TAVItem.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/tables/CGameData.h"
#include "game/view/item/ItemIcon.h"
#include "game/view/shop/CostRow.h"
#include "game/view/shop/PanelCellShopItem.h"
#include "game/view/widget/Texts.h"
#include "game/view/widget/Touches.h"
#include "game/world/CWorld.h"
#include "game/world/figure/QVSpriteImageView.h"
#include "platform/engine/input/Dispatcher.h"
#include "platform/engine/input/TouchListener.h"

void OfferPage::onLoadCompleted() {
    constexpr float kFontSize = 18;
    constexpr int kMostDigits = 9;
    m_table = addListTo<PanelCellShopItemTable>(m_tableLayer, this);
    if (m_editBoxLayer) {
        m_countBox = Texts::createEditBox("1", TAVTextSize::Normal, m_editBoxLayer->contentSize());
        m_countBox->setDelegate(this);
        m_countBox->setNumeric(true);
        // Nine digits keep the number within an int: 999,999,999 is less than 2,147,483,647.
        m_countBox->setMaxLength(kMostDigits);
        m_countBox->setText("1");
        m_countBox->setFontSize(kFontSize);
        m_countBox->setAnchor({});
        m_editBoxLayer->addChild(m_countBox);
    }
    closePreviewByTouchOutside();
    setPreviewVisible(false);
}

// ---- The list

void OfferPage::showOffers(const std::vector<engine::Ref<TAVShopItem>>& offers) {
    constexpr int kFirstRow = 0;
    if (!m_table) return;
    m_table->updateCellShopItemList(offers);
    // The selection is tested after the update, because the new list may no longer have the offer.
    // If it is still there, only the details are filled in again, as values such as the remaining
    // count may differ, and the typed number stays. With an empty list, selecting the first row
    // finds no offer and the old details remain.
    if (!getSelectedOffer()) return setSelectIndex(kFirstRow);
    setPreviewVisible(false);
    refreshInfoView(getSelectedOffer());
}

TAVShopItem* OfferPage::getSelectedOffer() const {
    const PanelCellShopItemData* selected = m_table ? m_table->getSelectedData() : nullptr;
    return selected ? selected->getShopItem() : nullptr;
}

void OfferPage::cellSelected(QVCellDataGroup* group, QVBaseCellData* /*cell*/) {
    setSelectIndex(group->getSelectedIndex());
}

void OfferPage::setSelectIndex(int row) {
    // The number is reset before the details are refreshed, because refreshConsume() reads it from
    // the box. In the other order, the new offer would show a price for the old number of pieces.
    setCount("1");
    if (m_table) m_table->select(row);
    setPreviewVisible(false);
    refreshInfoView(getSelectedOffer());
}

// ---- The selected offer

const TAVItem* OfferPage::getItemOf(const TAVShopItem* offer) {
    const TAVItem* item = offer ? CGameData::instance()->getItem(offer->m_itemID) : nullptr;
    // An item marked as missing is treated like no item, so callers need just one test for null.
    return item && !item->isMissing ? item : nullptr;
}

void OfferPage::refreshInfoView(TAVShopItem* offer) {
    const TAVItem* item = getItemOf(offer);
    if (!item) return;
    ItemIcon::showIn(m_iconLayer, item->itemID);
    showHead(item, !item->isBindable());
    // A remaining count of 0 hides the label, so the player doesn't read that 0 pieces are left.
    setShown(m_remianLabel, offer->m_remainCount > 0);
    setText(m_remianLabel, engine::formatted("剩余%d件", offer->m_remainCount));
    setPreviewBtnVisible(item->enableEquip());
    refreshItemDesc(item);
    refreshConsume(offer);
}

void OfferPage::refreshItemDesc(const TAVItem* item) {
    if (!item) return;
    const TAVItemClass kind = item->getItemClass();
    const bool isWorn = kind == TAVItemClass::Weapon || kind == TAVItemClass::Armour;
    // Weapons and armour show their powers, and other items show their own description.
    setText(m_attrInfo, isWorn ? "\n" + ItemInfoText::getPowerText(*item, TAVPower::getShopItemPowerInfoText)
                               : item->info);
}

void OfferPage::refreshConsume(const TAVShopItem* offer) {
    const TAVItem* item = getItemOf(offer);
    if (!item) return;
    // Everything is hidden first, because the steps below only show what this offer needs. Without
    // this, a silver price or an expiry time of the offer selected before would stay visible.
    // showTime() can therefore simply return for an item that doesn't expire.
    for (engine::Node* part : std::initializer_list<engine::Node*>{
             m_money1Icon, m_cost1, m_money3Icon, m_cost3, m_fameLabel, m_labGPoint, m_labTime})
        setShown(part, false);
    const int64_t count = getCount();
    CostRow row(m_money1Icon);
    // Each call continues where the last one ended, so diamonds come before silver, and the other
    // costs follow the money.
    if (!row.add(CostRow::Diamonds, m_money1Icon, m_cost1, offer->m_money1, count)) return;
    if (!row.add(CostRow::Silver, m_money3Icon, m_cost3, offer->m_money3, count)) return;
    addOtherCosts(row, *offer, count);
    setShown(m_consumeLaber, offer->costsItems());
    setText(m_consumeLaber, CostRow::getThingsText(*offer, count));
    showTime(*item);
}

// ---- How many

int OfferPage::getCount() const {
    // Without a box the count is 0, and onBuyPressed() in PanelShopBase refuses that.
    return m_countBox ? QVStringUtil::intValue(m_countBox->text().c_str()) : 0;
}

void OfferPage::setCount(const char* count) {
    if (m_countBox) m_countBox->setText(count);
}

void OfferPage::editBoxEditingDidEnd(engine::EditBox* /*box*/) {
    refreshConsume(getSelectedOffer());
}

// ---- Trying on

void OfferPage::closePreviewByTouchOutside() {
    constexpr bool kSwallows = true;
    if (!m_previewBg) return;
    auto* finger = engine::TouchListener::create(kSwallows);
    finger->onBegan = [this](engine::Touch* touch) {
        // A hidden preview gives false, and a touch inside an open one gives true. A touch outside
        // an open preview gets past this test, closes the preview and gives false too.
        if (!m_previewBg->isVisible() || Touches::isTouchInside(touch, m_previewBg))
            return m_previewBg->isVisible();
        setPreviewVisible(false);
        return false;
    };
    engine::Dispatcher::instance()->add(finger, m_previewBg);
}

void OfferPage::setPreviewVisible(bool visible) {
    setShown(m_previewBg, visible);
}

void OfferPage::setPreviewBtnVisible(bool visible) {
    setShown(m_btnPreview, visible);
}

/// The figure gets its clothes only when the player opens the preview.
void OfferPage::onPreviewPressed() {
    const TAVShopItem* offer = getSelectedOffer();
    if (!offer) return;
    // The figure must be added before it is dressed, as refreshPreviewSprite() does nothing
    // without one.
    addPreviewPlayerSprite();
    refreshPreviewSprite(CGameData::instance()->getItem(offer->m_itemID));
    setPreviewVisible(true);
}

void OfferPage::addPreviewPlayerSprite() {
    constexpr float kFeet = 80, kScale = 1.3f;
    // The figure is created at the first preview and used again for later ones, so repeated calls
    // don't stack figures on top of each other.
    if (m_figure || !m_previewBg) return;
    m_figure = QVSpriteImageView::create();
    m_figure->setSpriteType(QVSpriteImageView::FIGURE);
    m_figure->setPosition(m_previewBg->contentSize().width / 2, kFeet);
    m_figure->setScale(kScale);
    m_previewBg->addChild(m_figure);
}

void OfferPage::refreshPreviewSprite(const TAVItem* item) {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player || !item || !m_figure) return;
    // The item is tried on in a local copy, so the player's own m_icon keeps its values.
    QVIcon look = player->m_icon;
    const int32_t picture = item->getIcon(look.get(QVIcon::Sex));
    // A mask sets the Npc part and clears the mount, while a mount replaces just the mount. Any
    // other type leaves the look as it is, and the figure shows the player in his present look.
    if (item->type == TAVItem::Mask) {
        look.set(QVIcon::Npc, picture);
        look.set(QVIcon::Mount, 0);
    }
    if (item->type == TAVItem::Mount) look.set(QVIcon::Mount, picture);
    m_figure->setWithIcon(look);
}
