/*
 * Declares a buff offer whose id and three prices are reached through one visitor.
 */
#pragma once

#include <cstdint>

#include "game/data/WireRecord.h"

/// A buff on sale.
class TAVShopBuff : public WireRecord {
public:
    void fields(FieldVisitor& visit) override;

    int32_t m_buffID = 0;
    int32_t m_money1 = 0;
    int32_t m_money2 = 0;
    int32_t m_money3 = 0;
};
