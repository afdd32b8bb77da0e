/*
 * Hides an NPC on the current map, or adds one to or takes one from the list shown in a territory.
 * Hiding works by the index on the map, the territory list by the NPC's id.
 */
#include "game/answers/push/TAVControlMapNPC.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/world/PanelNewWorld.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlMapNPC::toString() {
    return RecordText("MapNPC " + TAVControl::toString())
        .add("m_index", m_index)
        .add("op", op)
        .add("value", value);
}

void TAVControlMapNPC::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    m_index = in->readShort();
    op = in->readByte();
    // A Hide ends after the op byte, so reading an id there would run past its data.
    if (op == ShowInTerritory || op == HideInTerritory) value = in->readInt();
}

void TAVControlMapNPC::execute() {
    log("TAVControlMapNPC::execute m_index = %d", m_index);
    TAVMapInfo* map = CWorld::instance()->getTAVMapInfo();
    if (!map) return;
    if (op == Hide) {
        map->hideNPC.push_back(m_index);
        for (auto* panel : openViews<PanelNewWorld>()) panel->updateNPCFinderButton();
    }
    // An ordinary map has no guild battle data, so there is no list to change.
    if (!map->guildBattleData) return;
    std::vector<int32_t>& shown = map->guildBattleData->showNPCList;
    if (op == ShowInTerritory) shown.push_back(value);
    // Removes each entry with this id; an id that isn't listed changes nothing.
    if (op == HideInTerritory) std::erase(shown, value);
}
