#pragma once

#include <cstdint>

/// The requests for walking, and for going to other maps.
class TravelRequests {
public:
    static void sendMove(int16_t gx, int16_t gy, int64_t mapID);
    static void sendFindPath(int32_t fromMap, int32_t toMap);  ///< The maps on the way.

    /// `type` is a TAVMsgJump::JumpType. For the other values, see `TAVMsgJump::init`.
    static void sendJump(int32_t type, int32_t a, int16_t b, int16_t c);
    static void sendWorldJump(int32_t mapID, int16_t gx, int16_t gy);
    static void sendJumpDungeonIn(int32_t dungeonID);
    static void sendJumpDungeonOut(int32_t dungeonID);
    static void sendJumpInGuild(int32_t guildID);
    static void sendJumpOutGuildMap();
    static void sendJumpOutGUild(int32_t playerID);  ///< To that player.
    static void sendJumpInGuildBattle(int32_t guildID);
    static void sendJumpOutGuildBattle();
};
