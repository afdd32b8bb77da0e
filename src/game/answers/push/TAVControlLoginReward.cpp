/*
 * Passes the month's sign-in calendar to the world and marks the login reward as due. If a day is
 * still open, it also resets the reward flag and recounts the player's sign-ins.
 */
#include "game/answers/push/TAVControlLoginReward.h"

#include <algorithm>

#include "engine/util/QVDataBlock.h"
#include "game/data/player/TAVPlayer.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlLoginReward::toString() {
    return "";
}

void TAVControlLoginReward::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    month = in->readSignedByte();
    // Stops at the announced count or at the end of the block, whichever comes first. A count of
    // zero or less reads nothing.
    for (int left = in->readShort(); left > 0 && in->canReadNext(); --left) {
        days.push_back(in->readSignedByte());
    }
}

void TAVControlLoginReward::execute() {
    log("TAVControlLoginReward:execute");
    log("TAVControlLoginReward:month=%d", month);
    CWorld* world = CWorld::instance();
    world->setLoginRewardInfo(days, month);
    world->setLoginRewardDue(true);
    const bool isNewDay = std::ranges::find(days, Open) != days.end();
    if (!isNewDay) return;
    world->setHasCheckInReward(false);  // the reward taken was yesterday's
    // The player's record still has yesterday's count, which may be that of another month.
    if (TAVPlayer* player = world->getMyPlayerData())
        player->setCheckInCount(static_cast<int32_t>(std::ranges::count(days, Made)));
}
