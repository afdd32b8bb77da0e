#include "game/data/social/TAVMailAttachment.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVMailAttachment::toString() {
    return RecordText()
        .add("itemID", itemID)
        .add("itemCount", itemCount)
        .add("itemGem1", itemGem1)
        .add("itemGem2", itemGem2)
        .add("itemGem3", itemGem3)
        .add("itemGem4", itemGem4)
        .add("itemGem5", itemGem5)
        .add("itemGem6", itemGem6)
        .add("itemImproveLevel", itemImproveLevel)
        .add("itemExpireTime", itemExpireTime)
        .add("money1", money1)
        .add("money2", money2)
        .add("money3", money3);
}

void TAVMailAttachment::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    itemID = in.readInt();
    itemCount = in.readShort();
    itemGem1 = in.readInt();
    itemGem2 = in.readInt();
    itemGem3 = in.readInt();
    itemGem4 = in.readInt();
    itemGem5 = in.readInt();
    itemGem6 = in.readInt();
    itemImproveLevel = in.readSignedByte();
    itemExpireTime = in.readLong();
    money1 = in.readInt();
    money2 = in.readInt();
    money3 = in.readInt();
}
