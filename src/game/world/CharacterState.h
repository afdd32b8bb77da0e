#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "platform/engine/base/Ref.h"
#include "platform/engine/base/Weak.h"

class CNPC;
class CPlayer;
class TAVMapInfo;

/// What CWorld remembers of the character who is logged in. A logout begins it anew.
struct CharacterState {
    engine::Ref<TAVMapInfo> m_mapInfo;
    engine::Ref<CPlayer> m_myPlayer;
    bool m_isBattleAwaited = false;    // asked for, and not begun
    engine::Weak<CNPC> m_sleepingNPC;  // who waits for that battle out of sight
    bool m_isToldToRest = false;       // since the last battle
    int32_t m_lastBattleNPCIndex = -1;
    int32_t m_currentBattleMonsterGroup = -1;
    bool m_hasCheckInReward = false;
    bool m_isSpecialMissionAni = false;
    int m_specialMissionAniID = 0;
    bool m_hasPlayTownAni = false;
    int m_playerInfoViewType = 0;
    int32_t m_rewardDungeonID = 0;
    std::string m_rewardDungeonMsg;
    std::vector<int8_t> m_loginRewardDays;
    int8_t m_loginRewardMonth = 0;
    bool m_isLoginRewardDue = false;
    bool m_isTouchable = true;
    bool m_isArrangingBag = false;
    bool m_showsGuildBattleUI = false;
    bool m_plansPetsByItself = false;
};
