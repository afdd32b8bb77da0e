#pragma once

#include <vector>

#include "game/data/TAVTradeGood.h"
#include "game/net/TAVResponse.h"
#include "platform/engine/base/Ref.h"

/// What the trade house has, or what has become of the own goods.
class TAVResponseTradeHouse : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    enum Op : int8_t {
        Sell = 1,
        Buy = 10,
        Cancel = 11,
        GetMoney = 12,
        BrowseGoods = 13,
        BrowseMyGoods = 14,
    };

    int8_t m_op = 0;
    std::vector<engine::Ref<TAVTradeGood>> goodList;  ///< Found, or the own ones.
};
