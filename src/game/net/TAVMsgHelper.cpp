#include "game/net/TAVMsgHelper.h"

#include "engine/util/NotBuilt.h"

void TAVMsgHelper::sendLogout() {
    notBuilt("TAVMsgHelper::sendLogout");
}

void TAVMsgHelper::sendSync() {
    notBuilt("TAVMsgHelper::sendSync");
}

void TAVMsgHelper::sendMove(int16_t /*gx*/, int16_t /*gy*/, int64_t /*mapId*/) {
    notBuilt("TAVMsgHelper::sendMove");
}

void TAVMsgHelper::sendPayOrder(int32_t /*offerID*/) {
    notBuilt("TAVMsgHelper::sendPayOrder");
}
