#pragma once

#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/widget/TAVTabViewListener.h"
#include "platform/engine/base/Ref.h"

class PanelRecharge;
class PanelShopBase;
class TAVPayInfo;
class TAVShopItem;

/// The mall: three shops, which share a page, and the recharge.
class TAVShopView : public TAVBasePopupView, public TAVTabViewListener {
public:
    static TAVShopView* createView();
    TAVShopView();

    /// Shows a tab. With `isPressed`, the tab also asks the server for its offers. The request waits until
    /// the window is on stage, because the answer only finds a window on stage.
    void gotoTab(int tab, bool isPressed);
    void onTabPressed(int tab) override;
    static int getShopID(int tab);  ///< -1 for an unknown tab.

    // The server has answered
    void updateShopItemView(const std::vector<engine::Ref<TAVShopItem>>& offers);
    void updateItemCount(int32_t leftCount, int32_t itemID);
    void updatePayInfoView(const std::vector<engine::Ref<TAVPayInfo>>& offers);
    void updateVIPInfo();

    void onEnter() override;
    void onClose() override;  ///< Back to the map.

private:
    engine::Ref<PanelShopBase> m_shop;
    engine::Ref<PanelRecharge> m_recharge;
    int m_shopID = 1;
    int m_tabToPress = -1;  // none
};
