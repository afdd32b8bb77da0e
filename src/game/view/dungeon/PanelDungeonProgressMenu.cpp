/*
 * Keeps one dungeon level and redraws it through setDungeonLevel, both when setData stores another
 * level and when a caller asks for a refresh.
 */
#include "game/view/dungeon/PanelDungeonProgressMenu.h"

#include "game/data/world/TAVDungeonLevel.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelDungeonProgressMenu> PanelDungeonProgressMenu::s_bindings = {
    member("iconSign", &PanelDungeonProgressMenu::m_iconSign),
    member("levelLabel", &PanelDungeonProgressMenu::m_levelLabel),
    member("nameLabel", &PanelDungeonProgressMenu::m_nameLabel),
};

PanelDungeonProgressMenu::PanelDungeonProgressMenu() = default;
PanelDungeonProgressMenu::~PanelDungeonProgressMenu() = default;

void PanelDungeonProgressMenu::setData(TAVDungeonLevel* level) {
    m_level = level;
    refreshView();
}

void PanelDungeonProgressMenu::refreshView() {
    // A null level hides the view, so clearing it leaves no old level on screen.
    setVisible(m_level != nullptr);
    setDungeonLevel(m_level);
}
