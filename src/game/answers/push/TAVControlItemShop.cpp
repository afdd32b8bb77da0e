#include "game/answers/push/TAVControlItemShop.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/view/scene/RunningScene.h"
#include "game/view/shop/TAVShopScene.h"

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
    if (auto* scene = runningScene<TAVShopScene>()) scene->updateItemCount(leftCount, itemID);
}
