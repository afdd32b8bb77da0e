#include "game/view/shop/OfferPage.h"

#include "engine/gui/QVCellDataGroup.h"
#include "engine/util/QVStringUtil.h"
#include "engine/util/QVTimeUtil.h"
#include "game/data/item/ItemInfoText.h"
#include "game/data/item/TAVItem.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/tables/CGameData.h"
#include "game/view/item/ItemIcon.h"
#include "game/view/shop/CostRow.h"
#include "game/view/shop/PanelCellShopItemTable.h"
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
    if (!getSelectedOffer()) return setSelectIndex(kFirstRow);
    setPreviewVisible(false);
    refreshInfoView(getSelectedOffer());
}

TAVShopItem* OfferPage::getOffer(int32_t itemID) const {
    const PanelCellShopItemData* row = m_table ? m_table->getDataByIndex(m_table->rowOf(itemID)) : nullptr;
    return row ? row->getShopItem() : nullptr;
}

TAVShopItem* OfferPage::getSelectedOffer() const {
    const PanelCellShopItemData* selected = m_table ? m_table->getSelectedData() : nullptr;
    return selected ? selected->getShopItem() : nullptr;
}

void OfferPage::cellSelected(QVCellDataGroup* group, QVBaseCellData* /*cell*/) {
    setSelectIndex(group->getSelectedIndex());
}

void OfferPage::setSelectIndex(int row) {
    setCount("1");
    if (m_table) m_table->select(row);
    setPreviewVisible(false);
    refreshInfoView(getSelectedOffer());
}

// ---- The selected offer

void OfferPage::refreshInfoView(TAVShopItem* offer) {
    const TAVItem* item = offer ? CGameData::instance()->getItem(offer->m_itemID) : nullptr;
    if (!item || item->isMissing) return;
    ItemIcon::showIn(m_iconLayer, item->itemID);
    showHead(item, !item->isBindable());
    setShown(m_remianLabel, offer->m_remainCount > 0);
    setText(m_remianLabel, engine::formatted("剩余%d件", offer->m_remainCount));
    setPreviewBtnVisible(item->enableEquip());
    refreshItemDesc(item);
    refreshConsume(offer);
    refreshTime(item);
}

void OfferPage::refreshItemDesc(const TAVItem* item) {
    if (!item) return;
    const TAVItemClass kind = item->getItemClass();
    const bool isWorn = kind == TAVItemClass::Weapon || kind == TAVItemClass::Armour;
    setText(m_attrInfo, isWorn ? "\n" + ItemInfoText::getPowerText(*item, TAVPower::getShopItemPowerInfoText)
                               : item->info);
}

void OfferPage::refreshConsume(const TAVShopItem* offer) {
    if (!offer) return;
    const int64_t count = getCount();
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    const auto owned = [player](int32_t attribute) { return player ? player->get(attribute) : 0; };
    CostRow row(m_money1Icon);
    row.add(CostRow::Diamonds, m_money1Icon, m_cost1, offer->m_money1, count);
    row.add(CostRow::Silver, m_money3Icon, m_cost3, offer->m_money3, count);
    setShown(m_fameLabel, offer->m_fame > 0);
    if (offer->m_fame > 0)
        row.addText(m_fameLabel, "声望:" + std::to_string(offer->m_fame * count) + "(当前" +
                                     std::to_string(owned(TAVAttrID::Fame)) + ")");
    setShown(m_labGPoint, offer->m_gpoints > 0);
    if (offer->m_gpoints > 0)
        row.addText(m_labGPoint, "积分 " + std::to_string(offer->m_gpoints * count) +
                                     "（当前积分:" + std::to_string(owned(TAVAttrID::GPoints)) + "）");
    if (row.isEmpty()) row.addText(m_cost1, "无");
    setShown(m_consumeLaber, offer->takesThings());
    setText(m_consumeLaber, CostRow::getThingsText(*offer, count));
}

/// For what doesn't last.
void OfferPage::refreshTime(const TAVItem* item) {
    constexpr int64_t kMinute = 60'000;
    setShown(m_labTime, item->isExpiring());
    if (item->isExpiring())
        setText(m_labTime,
                "时效：" + (item->expireDate > 0 ? QVTimeUtil::getTimeStr(item->expireDate, "%m月%d日后到期")
                                                 : QVTimeUtil::getTimeStr(item->expireMinutes * kMinute)));
}

// ---- How many

int OfferPage::getCount() const {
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

/// The figure is only dressed when somebody looks at it.
void OfferPage::onPreviewPressed() {
    const TAVShopItem* offer = getSelectedOffer();
    if (!offer) return;
    addPreviewPlayerSprite();
    refreshPreviewSprite(CGameData::instance()->getItem(offer->m_itemID));
    setPreviewVisible(true);
}

void OfferPage::addPreviewPlayerSprite() {
    constexpr float kFeet = 80, kScale = 1.3f;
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
    QVIcon look = player->m_icon;
    const int32_t picture = item->getIcon(look.get(QVIcon::Sex));
    if (item->type == TAVItem::Mask) {
        look.set(QVIcon::Npc, picture);
        look.set(QVIcon::Mount, 0);
    }
    if (item->type == TAVItem::Mount) look.set(QVIcon::Mount, picture);
    m_figure->setWithIcon(look);
}
