/*
 * Fills one row of a dungeon's level list with the boss's name, the level number and a sign for
 * the player's progress. setDungeonLevel writes the texts and then calls refreshSign, which
 * compares the row's level with the current level in the world's map info.
 */
#include "game/view/dungeon/PanelCellDungeonProgressMenu.h"

#include "game/data/world/TAVDungeonLevel.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/world/CWorld.h"
#include "game/world/npc/QVNPCData.h"
#include "game/world/npc/QVNPCManager.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelCellDungeonProgressMenu> PanelCellDungeonProgressMenu::s_bindings = {
    member("iconSign", &PanelCellDungeonProgressMenu::m_iconSign),
    member("levelLabel", &PanelCellDungeonProgressMenu::m_levelLabel),
    member("nameLabel", &PanelCellDungeonProgressMenu::m_nameLabel),
};

void PanelCellDungeonProgressMenu::setDungeonLevel(const TAVDungeonLevel* level) {
    if (!level) return;
    const QVNPCData* boss =
        level->bossGroup > 0 ? QVNPCManager::instance()->getNPCData(level->bossGroup) : nullptr;
    if (boss) setText(m_nameLabel, boss->getName());
    setText(m_levelLabel, engine::formatted("第%d关 ", level->level));
    refreshSign(level->level);
}

void PanelCellDungeonProgressMenu::refreshSign(int8_t level) {
    const TAVMapInfo* map = CWorld::instance()->getTAVMapInfo();
    if (!map) return;
    const int8_t current = map->getDungeonInfo().level;
    // With a current level of 3, rows 1 and 2 get the pass picture, row 3 gets the challenge
    // picture, and row 4 has no sign.
    setShown(m_iconSign, level <= current);
    if (level < current) setPicture(m_iconSign, "game/gui/panelResources/dungeon/word_pass.png");
    if (level == current) setPicture(m_iconSign, "game/gui/panelResources/dungeon/word_challenge.png");
}
