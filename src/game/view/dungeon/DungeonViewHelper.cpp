/*
 * Gives the views of dungeons a picture path and a name; icon 12 leads to the file dungeon_12.png.
 */
#include "game/view/dungeon/DungeonViewHelper.h"

#include "game/data/world/TAVDungeon.h"
#include "platform/engine/base/Log.h"

std::string DungeonViewHelper::getDungeonIconPath(int32_t icon) {
    return engine::formatted("game/gui/panelResources/dungeon/dungeon_%d.png", icon);
}

std::string DungeonViewHelper::getDungeonNameText(const TAVDungeon* dungeon) {
    return dungeon ? dungeon->name : "";
}
