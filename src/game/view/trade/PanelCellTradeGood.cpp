/*
 * Fills the cells of a list of goods and controls that list. A cell looks up the item of its good
 * in CGameData for name, frame and icon, and takes price, status and count from the good itself.
 * The list is either filled anew with updateSellTradeGoodList or extended good by good.
 */
#include "game/view/trade/PanelCellTradeGood.h"

#include "game/data/item/TAVItem.h"
#include "game/data/item/TAVTradeGood.h"
#include "game/data/style/CRes.h"
#include "game/data/tables/CGameData.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelCellTradeGood> PanelCellTradeGood::s_bindings = {
    member("nameLabel", &PanelCellTradeGood::m_nameLabel),
    member("priceLabel", &PanelCellTradeGood::m_priceLabel),
    member("timeLabel", &PanelCellTradeGood::m_timeLabel),
    member("typeLabel", &PanelCellTradeGood::m_typeLabel),
    member("statusLabel", &PanelCellTradeGood::m_statusLabel),
    member("itemCount", &PanelCellTradeGood::m_itemCount),
    member("tagSprite", &PanelCellTradeGood::m_tagSprite),
    member("itemBg", &PanelCellTradeGood::m_itemBg),
    member("itemIcon", &PanelCellTradeGood::m_itemIcon),
    member("bgButton", &PanelCellTradeGood::m_bgButton),
};

void PanelCellTradeGood::setTradeGood(const TAVTradeGood* good, TradeType type) {
    const TAVItem* item = good ? CGameData::instance()->getItem(good->m_goodID) : nullptr;
    // A null good and an unknown item end here alike, and the cell keeps what it showed before.
    if (!item || item->isMissing) {
        engine::log("PanelCellTradeGood::setTradeGood, there is no such item");
        return;
    }
    setText(m_nameLabel, item->name);
    // The player's own goods show getIncome(), those of others the asked price.
    setText(m_priceLabel, std::to_string(type == TradeType::Own ? good->getIncome() : good->m_reqMoney1));
    setText(m_statusLabel, good->getStatusText());
    setPicture(m_itemBg, CRes::getItemFrameFile(item->quality));
    setPicture(m_itemIcon, CRes::getBagIconFile(item->bagIcon));
    // A count of 5 is shown as 5, a single piece without a number. The empty text also wipes the
    // number of a good shown here earlier.
    setText(m_itemCount, good->m_goodCount > 1 ? std::to_string(good->m_goodCount) : "");
}

void PanelCellTradeGood::setHighlighted(bool highlighted) {
    if (m_bgButton) m_bgButton->setHighlighted(highlighted);
}

bool PanelCellTradeGood::isHighlighted() const {
    // Without a button the cell counts as not highlighted.
    return m_bgButton && m_bgButton->isHighlighted();
}

void PanelCellTradeGoodTable::updateSellTradeGoodList(const std::vector<engine::Ref<TAVTradeGood>>& goods,
                                                      TradeType type) {
    // The type goes along because PanelCellTradeGoodData needs it beside the good, to choose the
    // price.
    showRecords(goods, NullRecord::IsLeftOut, type);
}

void PanelCellTradeGoodTable::appendTradeGoodData(TAVTradeGood* good, TradeType type, bool reload) {
    // Null must not enter the group, since getID() of the row data reads through the pointer.
    if (!good) {
        engine::log("PanelCellTradeGoodTable::appendTradeGoodData, there is no good");
        return;
    }
    m_cellGroup.addData(engine::adopt(new PanelCellTradeGoodData(good, type)));
    // Without this step the good is in the group, but the reload is left to a later call.
    if (reload) reloadData();
}

void PanelCellTradeGoodTable::stopScrolling() {
    if (table()) table()->stopScrolling();
}
