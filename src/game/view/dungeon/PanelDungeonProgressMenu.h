#pragma once

#include "game/view/dungeon/PanelCellDungeonProgressMenu.h"
#include "platform/engine/base/Ref.h"

/// Shows one level of a dungeon, outside a list. It is hidden while it has no level.
class PanelDungeonProgressMenu : public LayoutView<PanelDungeonProgressMenu, PanelCellDungeonProgressMenu> {
public:
    static const LayoutBindings<PanelDungeonProgressMenu> s_bindings;

    PanelDungeonProgressMenu();
    ~PanelDungeonProgressMenu() override;

    void setData(TAVDungeonLevel* level);
    void refreshView();  ///< After the player has gone on to another level.

private:
    engine::Ref<TAVDungeonLevel> m_level;
};
