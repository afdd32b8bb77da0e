/*
 * Writes a dungeon's picture, name, level range, energy cost and mission mark into the parts bound
 * by the layout. setDungeon sets all of them each time, so a row used again keeps nothing of the
 * dungeon before.
 */
#include "game/view/dungeon/PanelCellDungeonList.h"

#include "game/data/world/TAVDungeon.h"
#include "game/view/dungeon/DungeonViewHelper.h"
#include "game/world/mission/MissionDungeons.h"
#include "game/world/mission/TAVMissionSchedule.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelCellDungeonList> PanelCellDungeonList::s_bindings = {
    member("background", &PanelCellDungeonList::m_background),
    member("icon", &PanelCellDungeonList::m_icon),
    member("name", &PanelCellDungeonList::m_name),
    member("info", &PanelCellDungeonList::m_info),
    member("missionIcon", &PanelCellDungeonList::m_missionIcon),
};

void PanelCellDungeonList::setDungeon(TAVDungeon* dungeon) {
    // Null is logged and leaves the row as it was.
    if (!dungeon) return engine::log("DungeonMenuButton dungeon is null");
    setPicture(m_icon, DungeonViewHelper::getDungeonIconPath(dungeon->icon));
    setText(m_name, dungeon->name);
    // Levels 10 to 20 and 5 energy read "LV10-LV20  消耗活力：5点".
    setText(m_info, engine::formatted("LV%d-LV%d  消耗活力：%d点", dungeon->reqMinLevel, dungeon->reqMaxLevel,
                                      dungeon->reqEnergy));
    // The braces make a list of this one dungeon, so the mark depends on no other row.
    setShown(m_missionIcon,
             MissionDungeons::hasMissionDungeon({dungeon}, TAVMissionSchedule::instance()->getMissionIDs()));
}

void PanelCellDungeonList::setHighlight(bool isHighlighted) {
    if (m_background) m_background->setHighlighted(isHighlighted);
}
