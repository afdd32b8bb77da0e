#pragma once

#include "game/answers/TAVResponse.h"

/// The server has made an order for something that costs real money.
class TAVResponsePayOrder : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int32_t m_nOrderID = -1;
    int32_t m_nPayID = -1;  ///< The offer's id.
};
