/*
 * Reads a time stamp, which updateTS hands to CWorld apart from execute.
 */
#include "game/answers/response/TAVResponseSync.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/world/CWorld.h"

std::string TAVResponseSync::toString() {
    return RecordText("Sync " + TAVResponse::toString()).add("ts", ts);
}

void TAVResponseSync::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in);
    // In a successful reply this string stands before ts and must be read to reach it.
    if (!hasFailed()) rcText = in->readString();
    ts = in->readInt();
}

void TAVResponseSync::updateTS() const {
    CWorld::instance()->setLastTimeStamp(ts);
}
