#pragma once

#include "game/view/guild/PanelGuildBattleResultView.h"
#include "game/view/popup/TAVBasePopupView.h"

/// How the war for the territory where the player stands has ended.
class TAVGuildBattleResultPopupView : public TAVBasePopupView {
public:
    static TAVGuildBattleResultPopupView* create();  ///< Null without its layout.
    explicit TAVGuildBattleResultPopupView(PanelGuildBattleResultView* content);

    void refreshView(int winner, int stone, int wood, int diamonds) {
        m_content->refreshView(winner, stone, wood, diamonds);
    }

private:
    engine::Ref<PanelGuildBattleResultView> m_content;
};
