/*
 * Sends one TAVMsgDungeon per call. Rewards, extra challenges and sweeps name the dungeon by its
 * ID, whereas buying energy takes no argument at all.
 */
#include "game/net/requests/DungeonRequests.h"

#include "game/net/msg/TAVMsgDungeon.h"
#include "game/net/requests/Send.h"

void DungeonRequests::sendGetDungeonRewrad(int32_t dungeonID) {
    send(*TAVMsgDungeon::createGetReward(dungeonID));
}

void DungeonRequests::sendBuyChallengeCount(int32_t dungeonID) {
    send(*TAVMsgDungeon::createBuyChallengeCount(dungeonID));
}

void DungeonRequests::sendBuyDungeonEnergy() {
    send(*TAVMsgDungeon::createBuyEnergy());
}

void DungeonRequests::sendSweepDungeon(int32_t dungeonID) {
    send(*TAVMsgDungeon::createSweepDungeon(dungeonID));
}
