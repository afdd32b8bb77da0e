#pragma once

#include "game/view/popup/TAVBasePopupView.h"
#include "platform/engine/base/Ref.h"

class PanelShopBase;
class TAVShopItem;

/// What a villager sells.
class TAVNPCShopView : public TAVBasePopupView {
public:
    static TAVNPCShopView* createView();
    TAVNPCShopView();

    void setShopID(int32_t id);  ///< Before the offers come.
    void updateShopItemView(const std::vector<engine::Ref<TAVShopItem>>& offers);

    void onClose() override;  ///< Back to the map.

private:
    engine::Ref<PanelShopBase> m_shop;
};
