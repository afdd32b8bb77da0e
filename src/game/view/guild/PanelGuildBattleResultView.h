#pragma once

#include "game/view/LayoutView.h"

/// Who has won the war, and what the territory gives. Its button leads off the battlefield.
class PanelGuildBattleResultView : public LayoutView<PanelGuildBattleResultView> {
public:
    static constexpr const char* LAYOUT = "guildBattleResult";
    static const LayoutBindings<PanelGuildBattleResultView> s_bindings;

    void refreshView(int winner, int stone, int wood, int diamonds);  ///< The winner's number is its guild's.

private:
    void onLeavePressed();

    engine::Weak<engine::Label> m_winner;
    engine::Weak<engine::Label> m_diamonds;
    engine::Weak<engine::Label> m_stone;
    engine::Weak<engine::Label> m_wood;
};
