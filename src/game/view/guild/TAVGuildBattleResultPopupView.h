#pragma once

#include "game/view/guild/PanelGuildBattleResultView.h"
#include "game/view/popup/PagePopup.h"

/// The result of the war for the territory where the player is.
class TAVGuildBattleResultPopupView
    : public PagePopup<TAVGuildBattleResultPopupView, PanelGuildBattleResultView> {
public:
    TAVGuildBattleResultPopupView() : PagePopup(PopupType::Small, "战斗结果") {}

    void refreshView(int winner, int stone, int wood, int diamonds) {
        getPage()->refreshView(winner, stone, wood, diamonds);
    }
};
