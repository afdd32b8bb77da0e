#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "game/data/TAVIData.h"
#include "game/data/guild/TAVGTerritory.h"
#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

/// The map that the player is on.
///
/// A map has a 64-bit id. The highest byte is its type. Bits 16 to 47 are the id of the dungeon, guild or
/// territory to which it belongs; a world map has its own id there. The lowest 16 bits are its template: the
/// layout that the world loads.
class TAVMapInfo : public TAVIData, public engine::Object {
public:
    struct DungeonInfo {
        int32_t id = 0;  ///< 0 outside dungeons.
        int8_t level = 0;
    };

    static int8_t getMapType(int64_t mapId);
    static int32_t getID(int64_t mapId);
    static uint16_t getTemplateID(int64_t mapId);
    static bool isWorldMap(int64_t mapId);
    static bool isDungeonMap(int64_t mapId);
    static bool isGuildMap(int64_t mapId);
    static bool isTerritoryMap(int64_t mapId);

    DungeonInfo getDungeonInfo() const { return dungeon; }
    int32_t getPkType() const { return pkType; }
    bool isHiddenNPC(int16_t npcId) const;
    bool isShowNPCInGTerritory(int32_t npcId) const;

    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    DungeonInfo dungeon;
    int32_t pkType = 0;  ///< Which players may attack each other.
    std::vector<int16_t> hideNPC;
    engine::Ref<TAVGTerritory> guildBattleData;  ///< Null on any map but a territory.
};
