/*
 * Logs a developer's command, then sends it with the text just as it was given.
 */
#include "game/net/requests/CheatRequests.h"

#include "game/net/msg/TAVMsgCheatCode.h"
#include "game/net/requests/Send.h"
#include "platform/engine/base/Log.h"

using engine::log;

void CheatRequests::sendCheatCode(const std::string& command) {
    log("sendCheatCode is called: %s", command.c_str());
    send(TAVMsgCheatCode(command));
}
