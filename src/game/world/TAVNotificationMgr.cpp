/*
 * Keeps the flags of the notices and the countdown to the next online reward. A real change of a
 * flag raises m_isChanged, which stays up until setIsChange or clear() lowers it.
 */
#include "game/world/TAVNotificationMgr.h"

#include <algorithm>

#include "engine/util/QVTimeUtil.h"
#include "game/data/player/OwnCharacter.h"

namespace {

int64_t now() {
    return QVTimeUtil::currentTimeMillis() / 1000;
}

}  // namespace

TAVNotificationMgr* TAVNotificationMgr::instance() {
    return OwnCharacter::part<TAVNotificationMgr>();
}

void TAVNotificationMgr::show(int type, bool on) {
    // at() throws for a type outside 0 to 3.
    bool& isShown = m_isShown.at(static_cast<size_t>(type));
    if (isShown != on) m_isChanged = true;
    isShown = on;
}

void TAVNotificationMgr::setNewOnlienReward(int seconds, int rewardID) {
    // The due time is stored, not a remainder: 300 seconds announced at 1000 give 1300, so at 1100
    // getTimeRemain() returns 200.
    m_rewardTime = now() + seconds;
    m_rewardID = rewardID;
    m_claimedRewardID = 0;
    show(OnlineReward, true);
}

int TAVNotificationMgr::getTimeRemain() const {
    return static_cast<int>(std::max<int64_t>(m_rewardTime - now(), 0));
}

void TAVNotificationMgr::clear() {
    m_rewardTime = 0;
    m_isChanged = false;
    m_isShown = {};
    m_isShown[LeaveBattlefield] = true;  // until the world says where the player is
}
