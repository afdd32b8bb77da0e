#pragma once

#include "game/view/scene/WindowScene.h"
#include "game/view/shop/TAVShopView.h"

/// The mall, with the recharge.
class TAVShopScene : public WindowScene<TAVShopView> {
public:
    TAVShopScene() : WindowScene(SYNCS_STEPS) { makeView(); }

    void gotoTabView(int tab, bool isPressed);  ///< With `isPressed`, the tab also asks for its offers.
    void actionDidExecute(TAVAction* action) override;

    // These only pass the call on to the window
    void updateShopList(const std::vector<engine::Ref<TAVShopItem>>& offers);
    void updatePayInfoList(const std::vector<engine::Ref<TAVPayInfo>>& offers);
    void updateItemCount(int32_t leftCount, int32_t itemID);
    void updateVIPInfo();
};
