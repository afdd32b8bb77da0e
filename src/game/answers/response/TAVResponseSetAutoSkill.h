#pragma once

#include "game/answers/TAVResponse.h"

/// The skills of the automatic battle are set.
class TAVResponseSetAutoSkill : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int8_t kind = 0;  ///< A TAVMsgSetAutoSkill::Op.
    int32_t petID = 0;
};
