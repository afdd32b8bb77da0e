#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "platform/engine/base/Ref.h"
#include "platform/engine/base/Weak.h"

class CNPC;
class CPlayer;
class TAVMapInfo;

/// What CWorld remembers of the character who plays: a part of OwnCharacter.
struct CharacterState {
    engine::Ref<TAVMapInfo> mapInfo;
    engine::Ref<CPlayer> myPlayer;
    bool isBattleAwaited = false;    // requested, but not begun
    engine::Weak<CNPC> sleepingNPC;  // asleep because of that battle
    int32_t lastBattleNPCIndex = -1;
    int32_t currentBattleMonsterGroup = -1;
    bool hasCheckInReward = false;
    bool isSpecialMissionAni = false;
    int specialMissionAniID = 0;
    bool hasPlayTownAni = false;
    int playerInfoViewType = 0;
    int32_t rewardDungeonID = 0;
    std::string rewardDungeonMsg;
    std::vector<int8_t> loginRewardDays;
    int8_t loginRewardMonth = 0;
    bool isLoginRewardDue = false;
    bool isTouchable = true;
    bool isArrangingBag = false;
    bool showsGuildBattleUI = false;
    bool plansPetsByItself = false;
};
