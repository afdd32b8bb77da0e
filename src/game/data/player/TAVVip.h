#pragma once

#include "game/data/tables/TableRow.h"
#include "game/data/world/TAVDungeon.h"

/// What a VIP level grants. Counts are for one day.
class TAVVip : public TableRow<TAVVip> {
public:
    int getDungeonRewardCount(TAVDungeon::DungeonType type) const;
    int getDungeonExtChallengeCount(int8_t rewardType) const;  ///< A TAVDungeon::RewardType.

    int8_t level = 0;
    int32_t rmb = 0;  ///< What a player must have paid in total for this level.
    int8_t battleSpeed = 0;
    bool jumpMap = false;
    bool equipMake = false;
    bool gemMake = false;
    bool batchDonate = false;
    bool cancelLadderCD = false;
    bool sweepDungeon = false;
    int32_t storyDungeonRewardCount = 0;
    int32_t trialDungeonRewardCount = 0;
    int32_t activityDungeonRewardCount = 0;
    int32_t heroDungeonRewardCount = 0;
    int32_t expDungeonCount = 0;
    int32_t money3DungeonCount = 0;
    int32_t materialDungeonCount = 0;
    int32_t formulaDungeonCount = 0;
    int32_t buyEnergyCount = 0;
    int32_t donateCount = 0;
    int32_t ladderBattleCount = 0;
    int32_t vipReward = 0;

    static std::span<const TableColumn<TAVVip>> columns();
};
