/*
 * Sends the messages for walking, finding a path and jumping between maps. Most jumps come ready
 * from a factory method of TAVMsgJump; `sendJump` instead builds one from a type and three values,
 * and `sendWorldJump` goes through it.
 */
#include "game/net/requests/TravelRequests.h"

#include "game/net/msg/TAVMsgFindPath.h"
#include "game/net/msg/TAVMsgJump.h"
#include "game/net/msg/TAVMsgMove.h"
#include "game/net/requests/Send.h"

void TravelRequests::sendMove(int16_t gx, int16_t gy, int64_t mapID) {
    send(TAVMsgMove(gx, gy, mapID));
}

void TravelRequests::sendFindPath(int32_t fromMap, int32_t toMap) {
    send(TAVMsgFindPath(fromMap, toMap));
}

// The cast isn't checked, so `type` must be a value of JumpType. The type is set first, then
// `init` fills in the values before the message goes out.
void TravelRequests::sendJump(int32_t type, int32_t a, int16_t b, int16_t c) {
    TAVMsgJump msg(static_cast<TAVMsgJump::JumpType>(type));
    msg.init(a, b, c);
    send(msg);
}

// The map takes the place of `a`, and the cell those of `b` and `c`: map 7 with cell 12, 30
// becomes `sendJump(WorldMap, 7, 12, 30)`.
void TravelRequests::sendWorldJump(int32_t mapID, int16_t gx, int16_t gy) {
    sendJump(TAVMsgJump::WorldMap, mapID, gx, gy);
}

void TravelRequests::sendJumpDungeonIn(int32_t dungeonID) {
    send(*TAVMsgJump::createDungeonIn(dungeonID));
}

void TravelRequests::sendJumpDungeonOut(int32_t dungeonID) {
    send(*TAVMsgJump::createDungeonOut(dungeonID));
}

void TravelRequests::sendJumpInGuild(int32_t guildID) {
    send(*TAVMsgJump::createJumpInGuild(guildID));
}

void TravelRequests::sendJumpOutGuildMap() {
    send(*TAVMsgJump::createJumpOutGuild());
}

// Unlike `sendJumpOutGuildMap`, it needs a player, because the message is the one made by
// `createFriend`.
void TravelRequests::sendJumpOutGUild(int32_t playerID) {
    send(*TAVMsgJump::createFriend(playerID));
}

void TravelRequests::sendJumpInGuildBattle(int32_t guildID) {
    send(*TAVMsgJump::createJumpInGuildBattle(guildID));
}

void TravelRequests::sendJumpOutGuildBattle() {
    send(*TAVMsgJump::createJumpOutGuildBattle());
}
