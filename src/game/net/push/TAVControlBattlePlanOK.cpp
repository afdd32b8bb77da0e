/*
 * Reads a push message with a type, an actor and an animation ID, which toString prints. Executing
 * it only writes a log line.
 */
#include "game/net/push/TAVControlBattlePlanOK.h"

#include "engine/util/QVDataBlock.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlBattlePlanOK::toString() {
    return "BattlePlanOK " + TAVControl::toString() + " m_actor=" + std::to_string(m_actor) +
           " m_readyAniID=" + std::to_string(m_readyAniID);
}

void TAVControlBattlePlanOK::parseDataBlock(QVDataBlock* in) {
    // The reads must keep the order and widths of the block.
    type = in->readShort();
    m_actor = in->readByte();
    m_readyAniID = in->readInt();
}

void TAVControlBattlePlanOK::execute() {
    log("TAVControlBattlePlanOK::execute");
}
