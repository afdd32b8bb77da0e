#pragma once

#include <vector>

#include "game/answers/TAVResponse.h"

/// The pets that the player has met, or the reward for meeting many.
class TAVResponseWiki : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int8_t m_op = 0;  ///< A TAVMsgWiki::Op.
    std::vector<int32_t> openedIDList;
};
