/*
 * Fills a purchase offer from the server's bytes; the reads follow the record's layout, so their
 * order must not change.
 */
#include "game/data/item/TAVPayInfo.h"

#include "engine/util/QVDataBlock.h"

std::string TAVPayInfo::toString() {
    return "";
}

void TAVPayInfo::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    id = in.readInt();
    iconIndex = in.readSignedByte();
    tag = in.readByte();
    price = in.readInt();
    diamond = in.readInt();
    giftItemID = in.readInt();
    giftItemCount = in.readByte();
}
