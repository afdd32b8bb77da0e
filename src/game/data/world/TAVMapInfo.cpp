/*
 * Splits 64-bit map ids into their parts and reads the state of the current map from bytes. The
 * static functions need nothing but the id, while the NPC checks depend on what fromBytes has
 * filled in.
 */
#include "game/data/world/TAVMapInfo.h"

#include <algorithm>

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

namespace {

enum MapType : int8_t { World = 0, Dungeon = 1, Guild = 3, Territory = 4 };

template <class T>
bool contains(const std::vector<T>& list, T value) {
    return std::find(list.begin(), list.end(), value) != list.end();
}

}  // namespace

int8_t TAVMapInfo::getMapType(int64_t mapId) {
    return static_cast<int8_t>(mapId >> 56);
}

int32_t TAVMapInfo::getID(int64_t mapId) {
    // The cast drops the type byte and the bits below it down to 48. 0x01000000002A0005 has type
    // 1, id 42 and template 5.
    return static_cast<int32_t>(mapId >> 16);
}

uint16_t TAVMapInfo::getTemplateID(int64_t mapId) {
    return static_cast<uint16_t>(mapId);
}

bool TAVMapInfo::isWorldMap(int64_t mapId) {
    return getMapType(mapId) == World;
}

bool TAVMapInfo::isDungeonMap(int64_t mapId) {
    return getMapType(mapId) == Dungeon;
}

bool TAVMapInfo::isGuildMap(int64_t mapId) {
    return getMapType(mapId) == Guild;
}

bool TAVMapInfo::isTerritoryMap(int64_t mapId) {
    return getMapType(mapId) == Territory;
}

bool TAVMapInfo::isHiddenNPC(int16_t npcId) const {
    return contains(hideNPC, npcId);
}

bool TAVMapInfo::isShowNPCInGTerritory(int32_t npcId) const {
    // Without territory data the answer is false for any NPC.
    return guildBattleData && contains(guildBattleData->showNPCList, npcId);
}

std::string TAVMapInfo::toString() {
    return RecordText()
        .add("dungeon.id", dungeon.id)
        .add("dungeon.level", dungeon.level)
        .add("pkType", pkType)
        .add("hideNPC", hideNPC.size())
        .add("guildBattleData", guildBattleData ? guildBattleData->toString() : "NULL");
}

void TAVMapInfo::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    dungeon.id = in.readInt();
    dungeon.level = in.readSignedByte();
    pkType = in.readByte();
    // Emptied first, so that no NPC of an earlier read stays hidden.
    hideNPC.clear();
    in.readShortList(hideNPC);
    guildBattleData = in.readObject<TAVGTerritory>();
}
