/*
 * Declares the two refresh calls of the guild shop: one is handed the offers, the other takes no
 * arguments.
 */
#pragma once

#include <vector>

#include "game/scene/TAVBaseScene.h"
#include "platform/engine/base/Ref.h"

class TAVShopItem;

/// What guild points buy.
class TAVGuildShopScene : public TAVBaseScene {
public:
    void refreshShopItemList(const std::vector<engine::Ref<TAVShopItem>>& offers);
    void refreshPlayerPoint();
};
