#pragma once

#include <vector>

#include "game/answers/TAVResponse.h"
#include "game/data/item/TAVTradeGood.h"
#include "platform/engine/base/Ref.h"

/// What the trade house has, or what has become of the own goods.
class TAVResponseTradeHouse : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int8_t m_op = 0;                                  ///< A TAVMsgTradeHouse::Op.
    std::vector<engine::Ref<TAVTradeGood>> goodList;  ///< Found, or the own ones.
};
