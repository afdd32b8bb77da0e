#pragma once

/// The signs over the map that something is new.
class TAVNotificationMgr {
public:
    static TAVNotificationMgr* instance();

    void show(int type, bool on);
    void clear();
    void setNewOnlienReward(int unused, int rewardID);
    int getRewardID();
};
