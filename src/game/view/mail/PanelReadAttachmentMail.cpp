/*
 * Shows a letter together with the item and the money attached to it, and lets the player take
 * them. updateView() lets the base write the texts, then rebuilds the item and the money lines
 * from the attachment. The button asks the mail manager for the goods by the letter's id and
 * closes the popup.
 */
#include "game/view/mail/PanelReadAttachmentMail.h"

#include <cmath>

#include "game/data/item/TAVItem.h"
#include "game/data/tables/CGameData.h"
#include "game/view/PanelInitHelper.h"
#include "game/view/item/PanelItemIcon.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/world/social/MailMgr.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

// The labels for the text, the time and the sender belong to PanelLetter, which fills them but
// binds none itself.
const LayoutBindings<PanelReadAttachmentMail> PanelReadAttachmentMail::s_bindings = {
    member("iconLayer", &PanelReadAttachmentMail::m_iconLayer),
    member("itemName", &PanelReadAttachmentMail::m_itemName),
    member("mailContent", &PanelReadAttachmentMail::m_mailContent),
    member("moneyLabyer", &PanelReadAttachmentMail::m_moneyLayer),
    member("sendTime", &PanelReadAttachmentMail::m_sendTime),
    member("senderName", &PanelReadAttachmentMail::m_senderName),
    handler("onGetAttachmentPressed", &PanelReadAttachmentMail::onGetAttachmentPressed),
};

void PanelReadAttachmentMail::onLoadCompleted() {
    PanelInitHelper::instance()->printDraft("PanelReadAttachmentMail");
}

void PanelReadAttachmentMail::updateView() {
    engine::log("PanelReadAttachmentMail::updateView11111");
    PanelLetter::updateView();
    // Without an attachment the item and money areas stay as they are.
    if (!getMail() || !getMail()->attachment) return;
    showItem(*getMail()->attachment);
    showMoney(*getMail()->attachment);
}

void PanelReadAttachmentMail::showItem(const TAVMailAttachment& goods) {
    constexpr int kAnySlot = 0;
    constexpr bool kShowCount = true;
    // Clearing comes before the test of the id, so a letter with money alone doesn't show the item
    // of an earlier one.
    if (m_iconLayer) m_iconLayer->removeAllChildren();
    setText(m_itemName, "");
    if (goods.itemID <= 0) return;
    const std::string name = CGameData::instance()->getItem(goods.itemID)->name;
    // Three pieces of an item named Sword read "SwordX3".
    setText(m_itemName, name + "X" + std::to_string(goods.itemCount));
    PanelItemIcon* icon = m_iconLayer ? PanelItemIcon::createView() : nullptr;
    if (!icon) return;
    icon->setIconView(goods.itemID, kAnySlot, goods.itemCount, !kShowCount);
    m_iconLayer->addChild(icon);
}

void PanelReadAttachmentMail::showMoney(const TAVMailAttachment& goods) {
    constexpr float kLine = 32;
    const std::pair<int32_t, const char*> lines[] = {
        {goods.money1, "game/gui/panelResources/money/icon_money1.png"},
        {goods.money2, "game/gui/panelResources/money/icon_money2.png"},
        {goods.money3, "game/gui/panelResources/money/icon_money3.png"},
    };
    if (!m_moneyLayer) return;
    m_moneyLayer->removeAllChildren();
    // The first line sits at the layer's full height, and each line shown moves the next one down
    // by 32. With a height of 96 and amounts of 5, 0 and 7, the lines are at 96 and 64: an amount
    // of zero leaves no gap.
    float y = std::trunc(m_moneyLayer->contentSize().height);
    for (const auto& [amount, icon] : lines) {
        if (amount <= 0) continue;
        addMoneyInfo(m_moneyLayer, y, amount, icon);
        y -= kLine;
    }
}

void PanelReadAttachmentMail::addMoneyInfo(engine::Layer* layer, float y, int32_t amount,
                                           const std::string& icon) {
    constexpr float kFontSize = 18, kIconSize = 28, kGap = 10;
    constexpr engine::Point kMiddleLeft{0, 0.5f};
    engine::Sprite* sprite = engine::Sprite::create(icon);
    if (sprite) {
        sprite->setAnchor(kMiddleLeft);
        sprite->setPosition(0, y);
        layer->addChild(sprite);
    }
    engine::Label* label = engine::Label::create(std::to_string(amount), "Arial", kFontSize);
    label->setColor({0, 0, 0});
    label->setAnchor(kMiddleLeft);
    // The number starts at 38, right of the picture, or at 0 when the picture couldn't be made.
    label->setPosition(sprite ? kIconSize + kGap : 0, y);
    layer->addChild(label);
}

void PanelReadAttachmentMail::onGetAttachmentPressed() {
    if (getMail()) MailMgr::instance()->getMailAttachmentWithDelete(getMail()->m_id);
    // Comes last, because the popup being removed contains this view. It closes even when there is
    // no letter.
    TAVBasePopupView::removeAround(this);
}
