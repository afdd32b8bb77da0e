/*
 * Tells with `kind` whose name the reply is about; 0 is none of them.
 */
#pragma once

#include "game/net/TAVResponse.h"

/// A new name.
class TAVResponseRename : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    enum Kind : int8_t { Character = 1, Guild = 2, Pet = 3 };

    int8_t kind = 0;  ///< Of whom.
};
