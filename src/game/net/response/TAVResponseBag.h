#pragma once

#include "game/net/TAVResponse.h"

/// Something has been done with an item.
class TAVResponseBag : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    static constexpr int8_t Use = 4;

    int8_t m_op = 0;  ///< As in the request.
    int32_t itemID = 0;
};
