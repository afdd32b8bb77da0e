/*
 * Reads a shop with its buffs and makes them readable through toString; execute only writes to the
 * log.
 */
#include "game/answers/response/TAVResponseWorldBuff.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/net/msg/TAVMsgWorldBuff.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseWorldBuff::toString() {
    return RecordText("WorldBuff " + TAVResponse::toString())
        .add("op", op)
        .add("shopID", shopID)
        .add("shopName", shopName)
        .addEach("buff", buffList);
}

void TAVResponseWorldBuff::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in);
    op = in->readByte();
    // Only Browse is followed by a shop. For another operation the ID stays 0 and the name and
    // list empty.
    if (op != TAVMsgWorldBuff::Browse) return;
    shopID = in->readInt();
    shopName = in->readString();
    buffList = in->readObjectList<TAVWorldBuff>();
}

void TAVResponseWorldBuff::execute() {
    log("ResponseWorldBuff::execute");
}
