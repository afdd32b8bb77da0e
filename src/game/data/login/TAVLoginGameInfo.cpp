/*
 * Reads the answer to entering the game and passes the server's time on to the shared clock. The
 * text for logs hides the session.
 */
#include "game/data/login/TAVLoginGameInfo.h"

#include "engine/util/QVDataBlock.h"
#include "engine/util/QVTimeUtil.h"
#include "game/data/RecordText.h"

std::string TAVLoginGameInfo::toString() {
    return RecordText()
        .add("sessionId", "***")
        .add("isHasCheckInReward", isHasCheckInReward)
        .add("isHasPayReward", isHasPayReward)
        .add("serverTime", serverTime);
}

void TAVLoginGameInfo::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    sessionId = in.readInt();
    isHasCheckInReward = in.readBool();
    isHasPayReward = in.readBool();
    serverTime = in.readLong();
    // A side effect beyond this object: each record read sets the clock again.
    QVTimeUtil::setServerTime(serverTime);
}
