/*
 * Passes the reconnect on to TAVNetwork when the action is executed.
 */
#include "game/net/ReConnectAction.h"

#include "game/data/TAVActionType.h"
#include "game/net/TAVNetwork.h"

ReConnectAction::ReConnectAction() : TAVAction(TAVActionType::Reconnect) {}

void ReConnectAction::execute() {
    TAVNetwork::instance()->reConnect();
}
