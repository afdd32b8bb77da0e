#pragma once

#include <cstdint>
#include <string>

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"

/// An offer of a shop.
class TAVShopItem : public TAVIData, public engine::Object {
public:
    static constexpr int8_t Exchange = 2;  ///< The type of offers that cost items or fame, too.

    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    bool costsMoney() const { return m_money1 > 0 || m_money2 > 0 || m_money3 > 0; }
    bool costsItems() const { return m_consumeItemID1 > 0 || m_consumeItemID2 > 0; }

    int8_t m_type = 0;
    uint8_t m_tag = 0;  ///< The badge: 1 new, 2 recommended, 3 hot.
    int32_t m_itemID = 0;
    int32_t m_remainCount = 0;     ///< Shown when more than 0 are left.
    int32_t m_consumeItemID1 = 0;  ///< An item that an exchange costs.
    int16_t m_consumeItemCount1 = 0;
    int32_t m_consumeItemID2 = 0;
    int16_t m_consumeItemCount2 = 0;
    int32_t m_fame = 0;
    int32_t m_money1 = 0;
    int32_t m_money2 = 0;
    int32_t m_money3 = 0;
    int32_t m_gpoints = 0;  ///< Guild points.
};
