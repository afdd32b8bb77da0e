/*
 * Sends the requests for the ladder, for challenges and for past fights, each as one TAVMsgLadder.
 */
#include "game/net/requests/LadderRequests.h"

#include "game/net/msg/TAVMsgLadder.h"
#include "game/net/requests/Send.h"

void LadderRequests::sendBrowseChallengeLadder() {
    send(*TAVMsgLadder::createGetChallengeLadder());
}

void LadderRequests::sendBrowseTopLadder() {
    send(*TAVMsgLadder::createBrowseTopLadder());
}

void LadderRequests::sendChallengeLadder(int32_t opponentID) {
    send(*TAVMsgLadder::createChallenge(opponentID));
}

void LadderRequests::sendGetBattleLog() {
    send(*TAVMsgLadder::createGetBattleLog());
}

void LadderRequests::sendGetBattleData(int32_t battleID) {
    // Asks for a single fight by its ID, whereas sendGetBattleLog names none.
    send(*TAVMsgLadder::createGetBattleData(battleID));
}
