#pragma once

#include <vector>

#include "game/answers/TAVResponse.h"

/// What a prayer has brought.
class TAVResponsePrayer : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int m_op = 0;                            ///< A TAVMsgPrayer::Times.
    std::vector<std::vector<int>> itemList;  ///< Item and count.
};
