#pragma once

#include "game/data/item/TAVTradeGood.h"
#include "game/net/TAVControl.h"
#include "platform/engine/base/Ref.h"

/// A good of the player has been put on sale in the trade house, or taken out.
class TAVControlTradeHouse : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    enum Op : uint8_t { Add = 1, Remove = 2 };

    uint8_t op = 0;
    engine::Ref<TAVTradeGood> good;
};
