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
    for (int left = in->readShort(); left > 0 && in->canReadNext(); --left) {
        days.push_back(in->readSignedByte());
    }
}

void TAVControlLoginReward::execute() {
    log("TAVControlLoginReward:execute");
    log("TAVControlLoginReward:month=%d", month);
    const bool isOpen = std::ranges::count(days, Open) > 0;
    CWorld* world = CWorld::instance();
    world->setLoginRewardInfo(days, month);
    world->setLoginRewardDue(isOpen);
    world->setHasCheckInReward(!isOpen);
    if (TAVPlayer* player = world->getMyPlayerData())
        player->setCheckInCount(static_cast<int32_t>(std::ranges::count(days, Made)));
}
