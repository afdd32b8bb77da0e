#pragma once

#include "game/view/LayoutView.h"

class TAVGTerritory;

/// Shows the score of the guild war on this map, with the player's own guild first, and the time that is
/// left. The scene calls `refreshView` when the points have changed.
class PanelGuildBattlePointUI : public LayoutView<PanelGuildBattlePointUI> {
public:
    static constexpr const char* LAYOUT = "guildBattlePointUI";
    static const LayoutBindings<PanelGuildBattlePointUI> s_bindings;

    /// Changes nothing when the player is in neither of the two guilds.
    void refreshView(TAVGTerritory* territory);
    void refreshView(int enemyPoints, int ownPoints);

    void onLoadCompleted() override;
    void onEnter() override;
    void onExit() override;
    void update(float seconds) override;

private:
    engine::Weak<engine::Label> m_ownPoints;
    engine::Weak<engine::Label> m_enemyPoints;
    engine::Weak<engine::Label> m_time;
    engine::Weak<engine::Label> m_enemy;
    engine::Weak<engine::Label> m_own;
    engine::Weak<engine::Node> m_ownBar;
    engine::Weak<engine::Node> m_enemyBar;
};
