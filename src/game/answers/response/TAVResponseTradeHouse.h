#pragma once

#include <vector>

#include "game/answers/TAVResponse.h"
#include "game/data/item/TAVTradeGood.h"
#include "platform/engine/base/Ref.h"

/// Goods of the trade house, or the result of a request about one.
class TAVResponseTradeHouse : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int8_t m_op = 0;                                  ///< A TAVMsgTradeHouse::Op.
    std::vector<engine::Ref<TAVTradeGood>> goodList;  ///< Found by a search, or the player's own.
};
