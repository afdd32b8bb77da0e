#pragma once

#include <cstdint>
#include <vector>

#include "platform/engine/base/Ref.h"

class TAVTradeGood;

/// The own goods in the trade house.
class TradeMgr {
public:
    static TradeMgr* instance();

    void clear();
    void addSellTradeGood(TAVTradeGood* good);
    void removeSellTradeGood(TAVTradeGood* good);
    void removeSellTradeGoodByID(int32_t id);
    void setSellTradeList(const std::vector<engine::Ref<TAVTradeGood>>& goods);
    TAVTradeGood* getCurrentGood();  ///< The one whose button was pressed last.
};
