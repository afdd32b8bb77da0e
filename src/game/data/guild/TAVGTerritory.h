#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"

/// The battle of two guilds for the territory where the player is.
class TAVGTerritory : public TAVIData, public engine::Object {
public:
    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    int32_t guildID1 = 0;
    int32_t guildID2 = 0;
    std::string guildName1;
    std::string guildName2;
    int32_t points1 = 0;
    int32_t points2 = 0;
    std::vector<int32_t> showNPCList;  ///< The NPCs that stand in the territory now.
    int64_t extraValue = 0;            ///< When the battle ends, in milliseconds of the server.
    bool pointsChanged = true;         ///< Since the battle display last showed them.
    bool resultReady = false;          ///< A result waits to be shown.
    int32_t result1 = 0;
    int32_t result2 = 0;
    int32_t result3 = 0;
    int32_t result4 = 0;
};
