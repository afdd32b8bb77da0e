#pragma once

#include <cstdint>
#include <string>

#include "game/data/WireRecord.h"

/// One battle of a list: who fought, and who won.
class TAVBattleRecord : public WireRecord {
public:
    void fields(FieldVisitor& visit) override;

    int8_t active = 0;
    int8_t win = 0;
    std::string name;
    int32_t battleID = 0;
};
