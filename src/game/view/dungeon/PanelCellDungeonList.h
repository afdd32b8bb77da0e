#pragma once

#include "game/view/LayoutView.h"

namespace engine {
class Button;
}
class TAVDungeon;

/// A row of a list of dungeons.
class PanelCellDungeonList : public LayoutView<PanelCellDungeonList> {
public:
    static constexpr const char* LAYOUT = "cellDungeon";
    static constexpr engine::Size ROW_SIZE{386, 70};
    static const LayoutBindings<PanelCellDungeonList> s_bindings;

    void setDungeon(TAVDungeon* dungeon);  ///< With a mark when the player has a mission there.
    /// As the selected row. The view is made anew when it comes into sight, so whoever owns the list says it
    /// again and again.
    void setHighlight(bool isHighlighted);

private:
    engine::Weak<engine::Button> m_background;
    engine::Weak<engine::Sprite> m_icon;
    engine::Weak<engine::Label> m_name;
    engine::Weak<engine::Label> m_info;
    engine::Weak<engine::Sprite> m_missionIcon;
};
