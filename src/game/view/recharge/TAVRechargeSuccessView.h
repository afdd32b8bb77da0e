#pragma once

#include <string>

#include "game/view/popup/PagePopup.h"
#include "game/view/recharge/PanelRechargeSuccess.h"

/// Tells how many diamonds have arrived. The mall says it with a toast; this is for longer news.
class TAVRechargeSuccessView : public PagePopup<TAVRechargeSuccessView, PanelRechargeSuccess> {
public:
    TAVRechargeSuccessView() : PagePopup(PopupType::Small, "充值") {}

    void setDiamondCountStr(const std::string& text) { getPage()->setDiamondCountStr(text); }
};
