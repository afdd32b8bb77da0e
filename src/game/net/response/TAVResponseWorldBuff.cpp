/*
 * Reads the shop and the buffs of a world buff reply. `execute` only logs that it ran, so the data
 * stays in the object.
 */
#include "game/net/response/TAVResponseWorldBuff.h"

#include "engine/util/QVDataBlock.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseWorldBuff::toString() {
    return "WorldBuff " + TAVResponse::toString() + " op=" + std::to_string(op) +
           " shopID=" + std::to_string(shopID);
}

void TAVResponseWorldBuff::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in);
    if (hasFailed()) return;
    op = in->readByte();
    // Only operation 1 is followed by a shop and its buffs; for others the reading ends here.
    if (op != 1) return;
    shopID = in->readInt();
    shopName = in->readString();
    buffList = in->readObjectList<TAVWorldBuff>();
}

void TAVResponseWorldBuff::execute() {
    log("ResponseWorldBuff::execute");
}
