#pragma once

#include <cstdint>

class CBattlePlan;

/// The requests for battles.
class BattleRequests {
public:
    static void sendBattleStartPvE(int32_t monsterGroup, int32_t npcIndex);
    static void sendBattleStartPvP(int32_t playerID);
    static void sendForcePKStart(int32_t playerID);  ///< Without asking the other player.
    static void sendRequestPK(int32_t playerID);
    static void sendAcceptPK(int32_t playerID);

    static void sendBattlePlan(const CBattlePlan& plan, int8_t round);

    // After a lost battle
    static void sendReborn();  ///< Gets up on the spot.
    static void sendTown();

    static void sendBrowseWorldBossRank();  ///< Who has hurt the world boss most.
};
