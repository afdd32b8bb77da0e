#pragma once

#include "game/view/scene/WindowScene.h"
#include "game/view/shop/TAVNPCShopView.h"

/// The shop of a villager. Asks for its offers as it is entered.
class TAVNPCShopScene : public WindowScene<TAVNPCShopView> {
public:
    TAVNPCShopScene() : WindowScene(!SYNCS_STEPS) { makeView(); }

    int32_t getshopID() const { return m_shopID; }
    void setshopID(int32_t id) { m_shopID = id; }

    void onEnter() override;

    void updateShopList(const std::vector<engine::Ref<TAVShopItem>>& offers);  ///< From the server.

private:
    int32_t m_shopID = -1;  // none
};
