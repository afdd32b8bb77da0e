/*
 * Reads item lists from a data block, entry by entry. A count of zero or below gives an empty
 * list.
 */
#include "game/data/item/TAVItemCount.h"

#include "engine/util/QVDataBlock.h"

std::vector<TAVItemCount> TAVItemCount::readList(QVDataBlock& in) {
    std::vector<TAVItemCount> list;
    for (int left = in.readSignedByte(); left > 0; --left) {
        TAVItemCount item;
        item.itemID = in.readInt();
        item.count = in.readSignedByte();
        list.push_back(item);
    }
    return list;
}
