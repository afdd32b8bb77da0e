#pragma once

#include "game/data/item/TAVTradeGood.h"
#include "platform/engine/base/Ref.h"

/// An item on sale in the trade house, for one more day.
inline engine::Ref<TAVTradeGood> tradeGood(int32_t id, int32_t item, int32_t count, int32_t price) {
    const auto good = engine::adopt(new TAVTradeGood);
    good->m_id = id;
    good->m_type = 1;
    good->m_goodID = item;
    good->m_goodCount = count;
    good->m_reqMoney1 = price;
    good->m_status = 1;
    good->m_remainingTime = 24 * 60;
    return good;
}
