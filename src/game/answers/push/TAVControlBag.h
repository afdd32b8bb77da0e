#pragma once

#include <map>
#include <string>

#include "game/data/item/TAVPlayerItem.h"
#include "game/net/TAVControl.h"
#include "platform/engine/base/Ref.h"

class TAVBag;

/// The bag has changed.
class TAVControlBag : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    enum Op : uint8_t { Change = 1, Swap = 2, Set = 3 };

    /// For developers' data: "op", "slotPos1", "slotPos2", "itemCount" and "itemID".
    void setWithMap(const std::map<std::string, std::string>& data, TAVPlayerItem* unused);

    uint8_t op = 0;
    int16_t slotPos1 = 0;
    int16_t slotPos2 = 0;
    int8_t itemCount = 0;  ///< Pieces that are added; below 0, taken away.
    int32_t itemID = 0;
    engine::Ref<TAVPlayerItem> playerItem;

private:
    void changeCount(TAVBag& bag);
};
