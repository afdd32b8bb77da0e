/*
 * Turns each call into one message and hands it to `send`, which passes it to TAVNetwork in the
 * default Socket mode. Nothing is returned or kept here.
 */
#include "game/net/requests/PlayerRequests.h"

#include "game/net/msg/MsgGetPlayerInfo.h"
#include "game/net/msg/TAVMsgAround.h"
#include "game/net/msg/TAVMsgRename.h"
#include "game/net/msg/TAVMsgReport.h"
#include "game/net/requests/Send.h"

void PlayerRequests::sendBrowseAround() {
    send(TAVMsgAround());
}

void PlayerRequests::sendGetPlayerInfo(int32_t playerID) {
    send(*MsgGetPlayerInfo::createBrowsePlayerInfo(playerID));
}

void PlayerRequests::sendReportPlayer(int32_t playerID) {
    send(*TAVMsgReport::createReportPlayer(playerID));
}

// `kind` says what sort of thing `id` belongs to, so the two must be chosen together.
void PlayerRequests::sendRename(int8_t kind, int32_t id, const std::string& name) {
    send(*TAVMsgRename::createMsgRename(kind, id, name));
}
