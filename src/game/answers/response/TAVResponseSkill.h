#pragma once

#include "game/answers/TAVResponse.h"

/// A skill has been learned.
class TAVResponseSkill : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int8_t kind = 0;  ///< A TAVMsgSkill::Op.
};
