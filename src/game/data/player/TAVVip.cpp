/*
 * Picks a VIP level's dungeon counts by kind and describes the row's columns for a table. The two
 * lookups use different keys: one goes by the type of dungeon, the other by what the dungeon
 * yields. Both give 0 for a key that has no case.
 */
#include "game/data/player/TAVVip.h"

// There is no default case, so a compiler that checks switches over enums can point out a
// DungeonType without a count.
int TAVVip::getDungeonRewardCount(TAVDungeon::DungeonType type) const {
    switch (type) {
        case TAVDungeon::Story:
            return storyDungeonRewardCount;
        case TAVDungeon::Trial:
            return trialDungeonRewardCount;
        case TAVDungeon::Activity:
            return activityDungeonRewardCount;
        case TAVDungeon::Hero:
            return heroDungeonRewardCount;
    }
    return 0;
}

// The argument is a plain number, compared with the reward constants: Money, for example, gives
// money3DungeonCount.
int TAVVip::getDungeonExtChallengeCount(int8_t rewardType) const {
    switch (rewardType) {
        case TAVDungeon::Experience:
            return expDungeonCount;
        case TAVDungeon::Money:
            return money3DungeonCount;
        case TAVDungeon::Materials:
            return materialDungeonCount;
        case TAVDungeon::Formulas:
            return formulaDungeonCount;
        default:
            return 0;
    }
}

std::span<const TableColumn<TAVVip>> TAVVip::columns() {
    // The list is static because the returned span only points at it; a local array would be gone
    // after the return.
    static constexpr TableColumn<TAVVip> list[] = {
        {"level", &TAVVip::level},
        {"rmb", &TAVVip::rmb},
        {"battleSpeed", &TAVVip::battleSpeed},
        {"jumpMap", &TAVVip::jumpMap},
        {"equipMake", &TAVVip::equipMake},
        {"gemMake", &TAVVip::gemMake},
        {"batchDonate", &TAVVip::batchDonate},
        {"cancelLadderCD", &TAVVip::cancelLadderCD},
        {"sweepDungeon", &TAVVip::sweepDungeon},
        {"storyDungeonRewardCount", &TAVVip::storyDungeonRewardCount},
        {"trialDungeonRewardCount", &TAVVip::trialDungeonRewardCount},
        {"activityDungeonRewardCount", &TAVVip::activityDungeonRewardCount},
        {"heroDungeonRewardCount", &TAVVip::heroDungeonRewardCount},
        {"expDungeonCount", &TAVVip::expDungeonCount},
        {"money3DungeonCount", &TAVVip::money3DungeonCount},
        {"materialDungeonCount", &TAVVip::materialDungeonCount},
        {"formulaDungeonCount", &TAVVip::formulaDungeonCount},
        {"buyEnergyCount", &TAVVip::buyEnergyCount},
        {"donateCount", &TAVVip::donateCount},
        {"ladderBattleCount", &TAVVip::ladderBattleCount},
        {"vipReward", &TAVVip::vipReward},
    };
    return list;
}
