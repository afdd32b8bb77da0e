#pragma once

#include "game/view/guild/PanelGuildBattleResultView.h"
#include "game/view/popup/PagePopup.h"

/// How the war for the territory where the player stands has ended.
class TAVGuildBattleResultPopupView
    : public PagePopup<TAVGuildBattleResultPopupView, PanelGuildBattleResultView> {
public:
    TAVGuildBattleResultPopupView() : PagePopup(PopupType::Small, "战斗结果") {}

    void refreshView(int winner, int stone, int wood, int diamonds) {
        getPage()->refreshView(winner, stone, wood, diamonds);
    }
};
