/*
 * Lays out a price from left to right with one running x position: each node starts where the one
 * before it ended. add() and addText() fill a node, place it and move that position on, so the
 * order of the calls is the order on the screen. The text for item costs is built apart from this
 * and uses no position.
 */
#include "game/view/shop/CostRow.h"

#include "game/data/item/TAVItem.h"
#include "game/data/item/TAVShopItem.h"
#include "game/data/tables/CGameData.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

CostRow::CostRow(const engine::Node* firstIcon) : m_x(firstIcon ? firstIcon->position().x : 0) {}

std::string CostRow::getMoneyFile(int money) {
    return engine::formatted("game/gui/panelResources/money/icon_money%d.png", money);
}

bool CostRow::add(Money money, engine::Sprite* icon, engine::Label* label, int32_t price, int64_t count) {
    constexpr float kGap = 10;
    // A price of 0 or less counts as success, so the caller goes on with the next kind of money.
    if (!icon || !label || price <= 0) return true;
    const std::string picture = getMoneyFile(money);
    if (!engine::Files::exists(picture)) return false;
    icon->setPicture(picture);
    icon->setVisible(true);
    place(icon);
    // The count makes the product 64-bit: 2,000,000 times 5,000 gives 10,000,000,000, which an
    // int32_t couldn't hold.
    addText(label, std::to_string(price * count));
    if (money != Silver) m_x += kGap;
    return true;
}

void CostRow::addText(engine::Label* label, const std::string& text) {
    if (!label) return;
    label->setString(text);
    label->setVisible(true);
    place(label);
}

void CostRow::place(engine::Node* node) {
    node->setPosition(m_x, node->position().y);
    // The width is read here, so the picture or text must be set before. A node 40 wide with a
    // scale of 0.5 moves the position by 20.
    m_x += node->contentSize().width * node->scaleX();
}

std::string CostRow::getThingsText(const TAVShopItem& offer, int64_t count) {
    const struct {
        const char* gap;
        int32_t id;
        int16_t pieces;
    } things[] = {{"", offer.m_consumeItemID1, offer.m_consumeItemCount1},
                  {" ", offer.m_consumeItemID2, offer.m_consumeItemCount2}};
    std::string text = "消耗:";
    for (const auto& [gap, id, pieces] : things)
        if (id > 0)
            text += gap + CGameData::instance()->getItem(id)->name + "X" + std::to_string(pieces * count);
    return text;
}
