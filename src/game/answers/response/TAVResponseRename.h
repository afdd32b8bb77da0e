#pragma once

#include "game/answers/TAVResponse.h"

/// The result of a request for a new name.
class TAVResponseRename : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int8_t kind = 0;  ///< A TAVMsgRename::Kind.
};
