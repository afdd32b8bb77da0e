/*
 * Reads a counted list of items, each an int ID followed by a one-byte count.
 */
#include "game/data/TAVItemCount.h"

#include "engine/util/QVDataBlock.h"

std::vector<TAVItemCount> TAVItemCount::readList(QVDataBlock& in) {
    std::vector<TAVItemCount> list;
    // The length is a signed byte, so 0 and 128 to 255 all give an empty list.
    for (int left = static_cast<int8_t>(in.readByte()); left > 0; --left) {
        TAVItemCount item;
        item.itemID = in.readInt();
        item.count = static_cast<int8_t>(in.readByte());
        list.push_back(item);
    }
    return list;
}
