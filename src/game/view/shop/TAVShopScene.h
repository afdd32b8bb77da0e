#pragma once

#include "game/view/scene/WindowScene.h"
#include "game/view/shop/TAVShopView.h"

/// The mall, with the recharge.
class TAVShopScene : public WindowScene<TAVShopView> {
public:
    TAVShopScene() : WindowScene(SYNCS_STEPS) { makeView(); }

    void gotoTabView(int tab, bool isPressed);  ///< Pressed as well, it asks for its offers.
    void actionDidExecute(TAVAction* action) override;

    // What the window does, for those who know only the scene
    void updateShopList(const std::vector<engine::Ref<TAVShopItem>>& offers);
    void updatePayInfoList(const std::vector<engine::Ref<TAVPayInfo>>& offers);
    void updateItemCount(int32_t leftCount, int32_t itemID);
    void updateVIPInfo();
};
