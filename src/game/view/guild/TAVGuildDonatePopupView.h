#pragma once

#include "game/view/guild/PanelGuildDonate.h"
#include "game/view/popup/PagePopup.h"

/// Gives something to the own guild.
class TAVGuildDonatePopupView : public PagePopup<TAVGuildDonatePopupView, PanelGuildDonate> {
public:
    TAVGuildDonatePopupView() : PagePopup(PopupType::Middle, "捐献") {}
};
