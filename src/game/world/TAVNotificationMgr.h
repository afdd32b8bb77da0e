#pragma once

#include <array>
#include <cstdint>

/// Which notices show over the map, and when the next reward for staying online is due. The time comes from
/// the phone's clock, and runs on while no view shows it.
class TAVNotificationMgr {
public:
    enum NOTI_TYPE { OnlineReward = 0, LeaveDungeon = 1, LoginReward = 2, LeaveBattlefield = 3 };
    static constexpr int TYPES = 4;

    static TAVNotificationMgr* instance();

    void show(int type, bool on);
    bool isShown(int type) const { return m_isShown[static_cast<size_t>(type)]; }
    /// Something has changed that NotificationPanel hasn't shown yet.
    bool getIsChange() const { return m_isChanged; }
    void setIsChange(bool isChanged) { m_isChanged = isChanged; }

    // The reward for staying online
    void setNewOnlienReward(int seconds, int rewardID);
    int getRewardID() const { return m_rewardID; }  ///< -1 before the first one is announced.
    int getTimeRemain() const;                      ///< In seconds; 0 when it is due.
    /// The reward that the player has asked for, until the next reward is announced. 0 when he hasn't asked,
    /// or when the server has refused.
    int getClaimedRewardID() const { return m_claimedRewardID; }
    void setClaimedRewardID(int rewardID) { m_claimedRewardID = rewardID; }

    void clear();  ///< The player has left the game.

private:
    std::array<bool, TYPES> m_isShown{};
    bool m_isChanged = false;
    int m_rewardID = -1;
    int m_claimedRewardID = 0;
    int64_t m_rewardTime = 0;  // when it is due, in seconds
};
