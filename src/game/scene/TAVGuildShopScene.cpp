/*
 * Reports both refresh calls to notBuilt; the offers are neither read nor kept.
 */
#include "game/scene/TAVGuildShopScene.h"

#include "engine/util/NotBuilt.h"

void TAVGuildShopScene::refreshShopItemList(const std::vector<engine::Ref<TAVShopItem>>& /*offers*/) {
    notBuilt("TAVGuildShopScene::refreshShopItemList");
}

void TAVGuildShopScene::refreshPlayerPoint() {
    notBuilt("TAVGuildShopScene::refreshPlayerPoint");
}
