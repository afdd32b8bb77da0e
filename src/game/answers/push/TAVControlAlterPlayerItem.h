#pragma once

#include "game/net/TAVControl.h"

/// Something about an item has changed.
class TAVControlAlterPlayerItem : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int16_t slotPos = 0;
    int32_t itemID = 0;
    uint8_t attribute = 0;  ///< The number of the property, as in `TAVPlayerItem::set`.
    int32_t value = 0;
};
