#pragma once

#include "game/view/LayoutView.h"

class TAVPayInfo;

/// Shows an offer for money, which the player can accept. The content of TAVRechargeConfirmPopupView.
class PanelRechargeConfirm : public LayoutView<PanelRechargeConfirm> {
public:
    static constexpr const char* LAYOUT = "rechargeConfirm";
    static const LayoutBindings<PanelRechargeConfirm> s_bindings;

    void setPayInfo(TAVPayInfo* offer);  ///< PayMgr orders this offer from now on.

    void onLoadCompleted() override;

private:
    void showGift(const TAVPayInfo& offer);
    void onSurePressed();

    engine::Weak<engine::Label> m_countLabel;
    engine::Weak<engine::Label> m_priceLabel;
    engine::Weak<engine::Label> m_textLabel;  // in front of the gift
    engine::Weak<engine::Label> m_giftLabel;
    engine::Weak<engine::Sprite> m_diamondIcon;
};
