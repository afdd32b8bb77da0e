#include "game/data/player/TAVPlayerReward.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVPlayerReward::toString() {
    return RecordText().add("type", type).add("value1", value1).add("value2", value2);
}

void TAVPlayerReward::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    type = in.readSignedByte();
    value1 = in.readInt();
    value2 = in.readInt();
}
