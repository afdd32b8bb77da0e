/*
 * Reads the message type from the block and logs the execution; no game state changes.
 */
#include "game/answers/push/TAVControlRelation.h"
#include "engine/util/QVDataBlock.h"

#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlRelation::toString() {
    return "Relation " + TAVControl::toString();
}

void TAVControlRelation::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
}

void TAVControlRelation::execute() {
    log("TAVControlRelation::execute");
}
