/*
 * Reads how many pieces of a shop's item are left and passes that count to the shop scene.
 */
#include "game/net/push/TAVControlItemShop.h"

#include "engine/util/QVDataBlock.h"
#include "game/scene/RunningScene.h"
#include "game/scene/TAVShopScene.h"

std::string TAVControlItemShop::toString() {
    return TAVControl::toString() + " shopID=" + std::to_string(shopID) +
           " itemID=" + std::to_string(itemID) + " leftCount=" + std::to_string(leftCount);
}

void TAVControlItemShop::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    shopID = in->readInt();
    itemID = in->readInt();
    leftCount = in->readShort();
}

void TAVControlItemShop::execute() {
    // Only a running shop scene takes the count. With another scene on screen the update is
    // skipped.
    if (auto* scene = runningScene<TAVShopScene>()) scene->updateItemCount(leftCount, itemID);
}
