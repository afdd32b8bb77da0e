#include "game/world/TAVNotificationMgr.h"

#include "engine/util/NotBuilt.h"

TAVNotificationMgr* TAVNotificationMgr::instance() {
    static TAVNotificationMgr manager;
    return &manager;
}

void TAVNotificationMgr::show(int /*type*/, bool /*on*/) {
    notBuilt("TAVNotificationMgr::show");
}

void TAVNotificationMgr::setNewOnlienReward(int /*unused*/, int /*rewardID*/) {
    notBuilt("TAVNotificationMgr::setNewOnlienReward");
}

int TAVNotificationMgr::getRewardID() {
    notBuilt("TAVNotificationMgr::getRewardID");
    return 0;
}

void TAVNotificationMgr::clear() {
    notBuilt("TAVNotificationMgr::clear");
}
