#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Takes the reward of a dungeon, buys further tries or energy, or sweeps a dungeon.
class TAVMsgDungeon : public TAVFieldMsg<TAVMsgDungeon, 34> {
public:
    enum Op { GetReward = 1, BuyChallengeCount = 2, BuyEnergy = 3, SweepDungeon = 4 };

    static Ptr createGetReward(int32_t dungeonID) { return make(GetReward, dungeonID); }
    static Ptr createBuyChallengeCount(int32_t dungeonID) { return make(BuyChallengeCount, dungeonID); }
    static Ptr createBuyEnergy() { return make(BuyEnergy); }
    static Ptr createSweepDungeon(int32_t dungeonID) { return make(SweepDungeon, dungeonID); }
};
