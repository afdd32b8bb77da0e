/*
 * Declares separate update calls for the goods, the recharge offers, one item's count and the VIP
 * state, so that a caller can refresh one without the others.
 */
#pragma once

#include <cstdint>
#include <vector>

#include "game/scene/TAVBaseScene.h"
#include "platform/engine/base/Ref.h"

class TAVPayInfo;
class TAVShopItem;

/// The shop for diamonds, and the recharge.
class TAVShopScene : public TAVBaseScene {
public:
    void updateShopList(const std::vector<engine::Ref<TAVShopItem>>& offers);
    void gotoTabView(int tab, bool flag);
    void updatePayInfoList(const std::vector<engine::Ref<TAVPayInfo>>& offers);
    void updateItemCount(int32_t leftCount, int32_t itemID);
    void updateVIPInfo();
};
