#pragma once

#include <cstdint>
#include <string>

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"

/// Something on sale in the trade house.
class TAVTradeGood : public TAVIData, public engine::Object {
public:
    static int32_t getSellTax(int32_t price);  ///< What the house keeps; at least 1.
    int32_t getIncome() const { return m_reqMoney1 - getSellTax(m_reqMoney1); }
    std::string getStatusText() const;

    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    int32_t m_id = 0;
    int8_t m_type = 0;
    int32_t m_seller = 0;
    std::string m_sellerName;
    int32_t m_goodID = 0;
    int32_t m_goodCount = 0;
    int32_t m_reqMoney1 = 0;  ///< The price, in one currency or the other.
    int32_t m_reqMoney3 = 0;
    int8_t m_status = 0;
    int32_t m_remainingTime = 0;  ///< Below 0: the offer has run out.
    int32_t m_itemGem1 = 0;
    int32_t m_itemGem2 = 0;
    int32_t m_itemGem3 = 0;
    int32_t m_itemGem4 = 0;
    int8_t m_itemImproveCount = 0;
    int16_t m_itemDurability = 0;
    std::string m_searchName;
    int8_t m_searchLevel = 0;
    int8_t m_searchGrade = 0;
};
