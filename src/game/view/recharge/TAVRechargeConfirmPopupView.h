#pragma once

#include "game/view/popup/PagePopup.h"
#include "game/view/recharge/PanelRechargeConfirm.h"

/// Asks whether the player wants to pay for these diamonds.
class TAVRechargeConfirmPopupView : public PagePopup<TAVRechargeConfirmPopupView, PanelRechargeConfirm> {
public:
    TAVRechargeConfirmPopupView() : PagePopup(PopupType::Small, "充值") {}

    void setPayInfo(TAVPayInfo* offer) { getPage()->setPayInfo(offer); }
};
