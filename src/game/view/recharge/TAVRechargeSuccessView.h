#pragma once

#include <string>

#include "game/view/popup/PagePopup.h"
#include "game/view/recharge/PanelRechargeSuccess.h"

/// Tells the player how many diamonds he has received. The mall shows a toast instead; this popup is for
/// longer texts.
class TAVRechargeSuccessView : public PagePopup<TAVRechargeSuccessView, PanelRechargeSuccess> {
public:
    TAVRechargeSuccessView() : PagePopup(PopupType::Small, "充值") {}

    void setDiamondCountStr(const std::string& text) { getPage()->setDiamondCountStr(text); }
};
