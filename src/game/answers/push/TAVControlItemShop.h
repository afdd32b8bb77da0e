#pragma once

#include "game/net/TAVControl.h"

/// How much of an item a shop has left.
class TAVControlItemShop : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int32_t shopID = 0;
    int32_t itemID = 0;
    int16_t leftCount = 0;
};
