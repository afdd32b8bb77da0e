/*
 * Sends the battle commands and, for two of them, changes the timing of the heartbeat in
 * TAVSyncManager. A battle against monsters sets both the delay and the interval, a battle plan
 * only the delay. The other requests leave the timing alone.
 */
#include "game/net/requests/BattleRequests.h"

#include "game/net/TAVSyncManager.h"
#include "game/net/msg/TAVMsgBattlePlan.h"
#include "game/net/msg/TAVMsgBattleStart.h"
#include "game/net/msg/TAVMsgPK.h"
#include "game/net/msg/TAVMsgReborn.h"
#include "game/net/msg/TAVMsgWorldBoss.h"
#include "game/net/requests/Send.h"
#include "platform/engine/base/Log.h"

using engine::log;

namespace {

// Seconds. The result of a battle command arrives with the next heartbeat, so that one is sent early.
constexpr float kSoon = 0.1f;
// Seconds between heartbeats once a battle against monsters is requested. sendBattlePlan relies on
// the interval already in force.
constexpr float kBattleHeartbeat = 2;

}  // namespace

void BattleRequests::sendBattleStartPvE(int32_t monsterGroup, int32_t npcIndex) {
    send(*TAVMsgBattleStart::createPvE(monsterGroup, npcIndex));
    // Delay and interval work together: one heartbeat after 0.1 seconds, then one every 2 seconds.
    TAVSyncManager::instance()->setSyncDelayTime(kSoon);
    TAVSyncManager::instance()->setSyncInterval(kBattleHeartbeat);
}

void BattleRequests::sendBattleStartPvP(int32_t playerID) {
    send(*TAVMsgBattleStart::createPvP(playerID));
}

void BattleRequests::sendForcePKStart(int32_t playerID) {
    // The message is the same as in sendBattleStartPvP. Asking the other player first goes through
    // sendRequestPK and sendAcceptPK instead.
    send(*TAVMsgBattleStart::createPvP(playerID));
}

void BattleRequests::sendRequestPK(int32_t playerID) {
    send(*TAVMsgPK::createReqPK(playerID));
}

void BattleRequests::sendAcceptPK(int32_t playerID) {
    send(*TAVMsgPK::createAcceptPK(playerID));
}

void BattleRequests::sendBattlePlan(const CBattlePlan& plan, int8_t round) {
    log("DEBUG: plan=[%s]", plan.toString().c_str());
    // Kept in a variable so that the logged text and the sent message come from the same object.
    const TAVMsgBattlePlan msg(plan, round);
    log("Sending [%s]", msg.toMessage().c_str());
    send(msg);
    TAVSyncManager::instance()->setSyncDelayTime(kSoon);
}

void BattleRequests::sendReborn() {
    send(TAVMsgReborn(TAVMsgReborn::Here));
}

void BattleRequests::sendTown() {
    send(TAVMsgReborn(TAVMsgReborn::Town));
}

void BattleRequests::sendBrowseWorldBossRank() {
    send(*TAVMsgWorldBoss::createBroseWorldBoss());
}
