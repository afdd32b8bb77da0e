#pragma once

#include "game/view/guild/PanelGuildBuildingInfo.h"
#include "game/view/popup/PagePopup.h"

/// All about a building of the own guild.
class TAVGuildBuildingInfoPopupView
    : public PagePopup<TAVGuildBuildingInfoPopupView, PanelGuildBuildingInfo> {
public:
    TAVGuildBuildingInfoPopupView() : PagePopup(PopupType::Middle, "") {}

    void setGuildBuilding(TAVGuildBuilding* building);
};
