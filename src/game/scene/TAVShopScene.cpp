/*
 * Reports the shop's update calls to notBuilt by name. Offers, counts and the chosen tab aren't
 * stored, so no call depends on an earlier one.
 */
#include "game/scene/TAVShopScene.h"

#include "engine/util/NotBuilt.h"

void TAVShopScene::updateShopList(const std::vector<engine::Ref<TAVShopItem>>& /*offers*/) {
    notBuilt("TAVShopScene::updateShopList");
}

void TAVShopScene::gotoTabView(int /*tab*/, bool /*flag*/) {
    notBuilt("TAVShopScene::gotoTabView");
}

void TAVShopScene::updatePayInfoList(const std::vector<engine::Ref<TAVPayInfo>>& /*offers*/) {
    notBuilt("TAVShopScene::updatePayInfoList");
}

// The left count comes first, then the item; both are int32_t, so swapped arguments would still
// compile.
void TAVShopScene::updateItemCount(int32_t /*leftCount*/, int32_t /*itemID*/) {
    notBuilt("TAVShopScene::updateItemCount");
}

void TAVShopScene::updateVIPInfo() {
    notBuilt("TAVShopScene::updateVIPInfo");
}
