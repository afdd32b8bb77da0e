#pragma once

#include "game/view/LayoutView.h"

class TAVDungeonLevel;

/// A row of the levels of a dungeon: who waits there, and whether the player has passed it.
class PanelCellDungeonProgressMenu : public LayoutView<PanelCellDungeonProgressMenu> {
public:
    static constexpr const char* LAYOUT = "dungeonProgressMenu";
    static constexpr engine::Size ROW_SIZE{350, 72};
    static const LayoutBindings<PanelCellDungeonProgressMenu> s_bindings;

    void setDungeonLevel(const TAVDungeonLevel* level);  ///< Null changes nothing.

protected:
    engine::Weak<engine::Sprite> m_iconSign;
    engine::Weak<engine::Label> m_levelLabel;
    engine::Weak<engine::Label> m_nameLabel;

private:
    void refreshSign(int8_t level);
};
