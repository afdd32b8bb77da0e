/*
 * Chooses the NPC to head for on a dungeon map and packs that NPC's details into a new TargetData.
 * Whether the level is complete decides which kind of NPC is listed, and the first of the list
 * wins, so the order in which CWorld lists them matters.
 */
#include "game/world/mission/TAVDungeonTargetManager.h"

#include "game/data/world/TAVMapInfo.h"
#include "game/world/CNPC.h"
#include "game/world/CWorld.h"
#include "game/world/mission/TAVMissionManager.h"
#include "game/world/mission/TargetData.h"

namespace {

std::vector<CNPC*> getDungeonNPCList() {
    CWorld* world = CWorld::instance();
    const TAVMapInfo* map = world->getTAVMapInfo();
    if (!map || !TAVMapInfo::isDungeonMap(world->getMapID())) return {};
    // Transport NPCs are returned as listed; the hidden check below applies to Dungeon NPCs alone.
    if (world->isDungeonLevelCompleteInCurMap()) return world->getNPCListByType(CNPC::Transport);
    std::vector<CNPC*> npcs = world->getNPCListByType(CNPC::Dungeon);
    std::erase_if(npcs, [map](CNPC* npc) { return map->isHiddenNPC(npc->getNPCIndex()); });
    return npcs;
}

}  // namespace

engine::Ref<TargetData> TAVDungeonTargetManager::getDungeonTarget() {
    const std::vector<CNPC*> npcs = getDungeonNPCList();
    if (npcs.empty()) return nullptr;
    CNPC* npc = npcs.front();
    auto target = engine::adopt(new TargetData);
    target->mapID = TAVMapInfo::getTemplateID(CWorld::instance()->getMapID());
    // The mission statuses are reused here: a transport gives Acceptable (1), a Dungeon NPC gives
    // InProgress (4).
    target->status = npc->isTransport() ? TAVMissionManager::Acceptable : TAVMissionManager::InProgress;
    target->npcID = npc->getNPCID();
    target->npcName = TAVMissionManager::getNPCName(npc->getNPCID());
    return target;
}
