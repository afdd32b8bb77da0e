/*
 * Reads the message type and logs the execution, leaving the player's data as it is.
 */
#include "game/answers/push/TAVControlVip.h"
#include "engine/util/QVDataBlock.h"

#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlVip::toString() {
    return "Vip " + TAVControl::toString();
}

void TAVControlVip::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
}

void TAVControlVip::execute() {
    log("TAVControlVip::execute");
}
