#pragma once

#include "game/view/LayoutView.h"

/// Shows which guild has won the war, and what the territory yields. The button takes the player off the
/// battlefield.
class PanelGuildBattleResultView : public LayoutView<PanelGuildBattleResultView> {
public:
    static constexpr const char* LAYOUT = "guildBattleResult";
    static const LayoutBindings<PanelGuildBattleResultView> s_bindings;

    void refreshView(int winner, int stone, int wood, int diamonds);  ///< `winner` is the id of a guild.

private:
    void onLeavePressed();

    engine::Weak<engine::Label> m_winner;
    engine::Weak<engine::Label> m_diamonds;
    engine::Weak<engine::Label> m_stone;
    engine::Weak<engine::Label> m_wood;
};
