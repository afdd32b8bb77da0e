/*
 * Reads one operation code, which toString adds to its text; execute writes a line to the log and
 * changes nothing else.
 */
#include "game/answers/response/TAVResponseVip.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseVip::toString() {
    return RecordText("Vip " + TAVResponse::toString()).add("op", op);
}

void TAVResponseVip::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in);
    // After a failure op stays 0.
    if (!hasFailed()) op = in->readByte();
}

void TAVResponseVip::execute() {
    log("ResponseVip::execute");
}
