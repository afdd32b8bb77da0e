/*
 * Reads a trade house offer, words its state for the player and computes the house's tax. Each
 * record has a common head and then a tail that depends on m_type, so some members have a meaning
 * only for certain types.
 */
#include "game/data/item/TAVTradeGood.h"

#include <algorithm>

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/data/config/TAVGameCfg.h"

namespace {

enum Type : int8_t { Item = 1, Pet = 2, Named = 3 };
enum Status : int8_t { OnSale = 1, Sold = 3 };

}  // namespace

int32_t TAVTradeGood::getSellTax(int32_t price) {
    // The product is formed in 64 bits, since a high price times the rate may not fit in 32. The
    // division drops the fraction: at a rate below 100, a price of 1 gives 0, which the next line
    // raises to 1.
    const int64_t tax = int64_t{price} * TAVGameCfg::TRADE_GOOD_SELL_TAX / 100;
    return static_cast<int32_t>(std::max<int64_t>(tax, 1));
}

std::string TAVTradeGood::getStatusText() const {
    // Only an offer still on sale can run out. A sold one shows as sold whatever its remaining
    // time is.
    if (m_status == OnSale && m_remainingTime < 0) return "过期";
    if (m_status == Sold) return "已售";
    return "";
}

std::string TAVTradeGood::toString() {
    return RecordText()
        .add("m_id", m_id)
        .add("m_type", m_type)
        .add("m_seller", m_seller)
        .add("m_sellerName", m_sellerName)
        .add("m_goodID", m_goodID)
        .add("m_goodCount", m_goodCount)
        .add("m_reqMoney1", m_reqMoney1)
        .add("m_reqMoney3", m_reqMoney3)
        .add("m_status", m_status)
        .add("m_remainingTime", m_remainingTime)
        .add("m_itemGem1", m_itemGem1)
        .add("m_itemGem2", m_itemGem2)
        .add("m_itemGem3", m_itemGem3)
        .add("m_itemGem4", m_itemGem4)
        .add("m_itemImproveCount", m_itemImproveCount)
        .add("m_itemDurability", m_itemDurability)
        .add("m_searchName", m_searchName)
        .add("m_searchLevel", m_searchLevel)
        .add("m_searchGrade", m_searchGrade);
}

void TAVTradeGood::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    m_id = in.readInt();
    m_type = in.readSignedByte();
    m_seller = in.readInt();
    m_sellerName = in.readUTF8wL();
    m_goodID = in.readInt();
    m_goodCount = in.readInt();
    m_reqMoney1 = in.readInt();
    m_reqMoney3 = in.readInt();
    m_status = in.readSignedByte();
    m_remainingTime = in.readInt();

    // The tail must be read as m_type says. Members that the type doesn't use keep their earlier
    // values.
    switch (m_type) {
        case Item:
            m_itemGem1 = in.readInt();
            m_itemGem2 = in.readInt();
            m_itemGem3 = in.readInt();
            m_itemGem4 = in.readInt();
            m_itemImproveCount = in.readSignedByte();
            m_itemDurability = in.readShort();
            break;
        case Pet:
            // A pet's record reuses the first two gem members for its own two numbers.
            m_itemGem1 = in.readInt();
            m_itemGem2 = in.readInt();
            m_searchName = in.readUTF8wL();
            m_searchLevel = in.readSignedByte();
            m_searchGrade = in.readSignedByte();
            break;
        case Named:
            m_searchName = in.readUTF8wL();
            break;
        default:
            break;
    }
}
