/*
 * Writes a connector's opening, closing and replies to the log, the replies as hexadecimal text,
 * and changes neither the connector nor the reply.
 */
#include "game/net/TAVSimpleConnectListener.h"

#include "engine/util/QVStringUtil.h"
#include "game/net/TAVNetData.h"
#include "platform/engine/base/Log.h"

void TAVSimpleConnectListener::onConnect(TAVConnector*) {
    engine::log("Connector is opened");
}

void TAVSimpleConnectListener::onDisconnect(TAVConnector*) {
    engine::log("Connector is closed");
}

void TAVSimpleConnectListener::onData(TAVConnector*, TAVNetData* reply) {
    int length = 0;
    const uint8_t* bytes = reply->getData(&length);
    engine::log("Data recv: [%s]", QVStringUtil::byteToHex(bytes, length).c_str());
}
