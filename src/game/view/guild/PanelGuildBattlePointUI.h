#pragma once

#include "game/view/LayoutView.h"

class TAVGTerritory;

/// The score of the war on whose territory the player stands, his own guild's first, and the time that is
/// left. It watches the map's record; the scene says when the points have changed.
class PanelGuildBattlePointUI : public LayoutView<PanelGuildBattlePointUI> {
public:
    static constexpr const char* LAYOUT = "guildBattlePointUI";
    static const LayoutBindings<PanelGuildBattlePointUI> s_bindings;

    void refreshView(TAVGTerritory* territory);  ///< Nothing changes for who belongs to neither guild.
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
