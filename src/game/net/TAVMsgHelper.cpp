#include "game/net/TAVMsgHelper.h"

#include "engine/util/NotBuilt.h"

void TAVMsgHelper::sendLogout() {
    notBuilt("TAVMsgHelper::sendLogout");
}
