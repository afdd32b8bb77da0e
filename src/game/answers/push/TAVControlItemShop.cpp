/*
 * Reads an item's remaining stock and passes it to each open shop view. With no such view open,
 * execute does nothing, and this class stores the count nowhere else.
 */
#include "game/answers/push/TAVControlItemShop.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/shop/TAVShopView.h"

std::string TAVControlItemShop::toString() {
    return RecordText(TAVControl::toString())
        .add("shopID", shopID)
        .add("itemID", itemID)
        .add("leftCount", leftCount);
}

void TAVControlItemShop::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    shopID = in->readInt();
    itemID = in->readInt();
    leftCount = in->readShort();
}

void TAVControlItemShop::execute() {
    for (auto* mall : openViews<TAVShopView>()) mall->updateItemCount(leftCount, itemID);
}
