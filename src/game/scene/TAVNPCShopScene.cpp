/*
 * Reports the update to notBuilt and leaves the offers unread.
 */
#include "game/scene/TAVNPCShopScene.h"

#include "engine/util/NotBuilt.h"

void TAVNPCShopScene::updateShopList(const std::vector<engine::Ref<TAVShopItem>>& /*offers*/) {
    notBuilt("TAVNPCShopScene::updateShopList");
}
