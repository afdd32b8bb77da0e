#pragma once

#include <array>
#include <memory>

#include "game/data/player/TAVBasePlayer.h"

class QVDataBlock;
class TAVBag;
class TAVMount;
class TAVPetModel;
class TAVPlayerDungeon;
class TAVPlayerMission;
class TAVPlayerReward;
class TAVVip;

/// A character as the server sends it: the own player, or one of those that a login offers.
///
/// Any thread may read one from its bytes, because it shares only rows of the tables, which never change. The
/// record then has a bag of its own. `installBag` makes it the shared bag.
class TAVPlayer : public TAVBasePlayer {
public:
    static constexpr int BattlePositions = 10;
    static constexpr int MainBattlePosition = 4;

    TAVPlayer();
    explicit TAVPlayer(QVDataBlock& in);
    ~TAVPlayer() override;

    void fromBytes(const uint8_t* bytes, uint32_t length) override;
    void fromBytes(QVDataBlock& in);
    std::string toString() override;

    // Attributes by id

    bool set(int32_t attrID, int32_t value) override;
    int32_t add(int32_t attrID, int32_t value) override;
    int32_t getEquipPowerValue(int16_t type) const override;
    float getHPPercent() const;  ///< From 0 to 1, like `getExpPercent`.
    float getExpPercent() const;
    int32_t getLP() const;  ///< Leadership: how strong the pets in battle may be together.

    // The bag

    /// The bag that this record has read, until `installBag`. Otherwise the shared bag.
    TAVBag* getBag() const;
    void installBag();  ///< On the main thread, for the character that enters the game.

    // Missions. Ids outside 0 to 7999 always count as complete

    void setMissionComplete(int32_t missionId, bool isComplete);
    bool isMissionComplete(int32_t missionId) const;
    void setMissionBytes(const uint8_t* bytes, int32_t length);
    void resetMissionBytes() { m_missionBytes = {}; }

    int32_t getMissionCount() const { return static_cast<int32_t>(m_playerMissionList.size()); }
    TAVPlayerMission* getMissionAtIndex(int32_t index) const;
    int32_t getIndexWithMissionID(int32_t missionId) const;  ///< -1 when it isn't accepted.
    TAVPlayerMission* getMission(int32_t missionId) const;
    bool isMissionAccept(int32_t missionId) const { return getIndexWithMissionID(missionId) >= 0; }
    void addMission(TAVPlayerMission* mission);  ///< Does nothing if it is accepted already.
    void removeMission(int32_t missionId);
    void completeMission(int32_t missionId);
    void resetMission(int32_t missionId);  ///< Then it is neither accepted nor complete.
    void removeAllMission();
    void setPlayerMissions(const std::vector<engine::Ref<TAVPlayerMission>>& missions);
    void setMissionTarget(int32_t missionId, int index, int32_t value);
    void addMissionTarget(int32_t missionId, int index, int32_t value);
    int32_t getNextMission() const { return m_nextMission; }
    void setNextMission(int32_t missionId) { m_nextMission = missionId; }

    // Pets, and the positions in which they fight

    TAVPet* getPet(int32_t petId) const;
    TAVPetModel* getPetModel(int32_t petId) const;
    int32_t getPetCount() const { return static_cast<int32_t>(m_petHash.size()); }
    void getPetList(std::vector<engine::Ref<TAVPet>>& list, int32_t /*unused*/ = 0) const;
    void addPet(TAVPet* pet);
    void removePet(int32_t petId);
    void setPetHash(const std::vector<engine::Ref<TAVPet>>& pets);
    void clearPet();

    int32_t getBattlePetPos(int32_t petId) const;  ///< -1 when it doesn't fight.
    bool isBattlePet(int32_t petId) const { return getBattlePetPos(petId) >= 0; }
    bool isMainBattlePet(int32_t petId) const { return getMainBattlePetID() == petId; }
    int32_t getBattlePetIDByPos(int32_t position) const;
    TAVPet* getBattlePetByPos(int32_t position) const;
    int32_t getMainBattlePetID() const { return m_battlePetIDs[MainBattlePosition]; }
    TAVPet* getMainBattlePet() const override { return getBattlePetByPos(MainBattlePosition); }
    void setBattlePet(int32_t position, int32_t petId);
    void unsetBattlePet(int32_t position) { setBattlePet(position, 0); }
    void setMainBattlePet(int32_t petId) { setBattlePet(0, petId); }  ///< Position 0, not MainBattlePosition.
    bool isHasSameGroupBattlePet(int32_t petId) const;                ///< A pet of its group fights already.
    int32_t getUsedLP() const;

    // Dungeons, buffs, skills

    TAVPlayerDungeon* getPlayerDungeon(int32_t dungeonId) const;
    void addPlayerDungeon(TAVPlayerDungeon* dungeon);
    bool isSweepDungeon(int32_t dungeonId) const;
    void addWorldBuff(TAVWorldBuff* buff) override;  ///< To every pet too.
    int32_t removeWorldBuff(int32_t id) override;
    TAVWorldBuff* getWorldBuffByGroupID(int32_t groupId) const;
    std::vector<engine::Ref<TAVModelSkill>> toSkillList() const;

    // VIP. Counts are for one day; 0 when the table lacks the level

    int32_t getRealVipLevel() const;  ///< m_vipLevel, or a higher temporary level while that is valid.
    TAVVip* getVip() const;
    int32_t getVipExpDungeonCount() const;
    int32_t getVipMoney3DungeonCount() const;
    int32_t getVipMaterialDungeonCount() const;
    int32_t getVipFormulaDungeonCount() const;
    int32_t getVipDonateCount() const;
    int32_t getDungeonExtChallengeCount(int32_t rewardType) const;
    int32_t getMaxDonateCount() const;     ///< `getVipDonateCount()` more than without VIP.
    int32_t getBuyEnergyMaxCount() const;  ///< 1 when the table lacks the level.

    // Energy comes back by itself, a point each time an interval has passed

    int32_t getMaxEnergy() const;
    int32_t getRealEnergy() const;
    int64_t getEnergyUpdateRemainTime() const;  ///< Milliseconds to the next point; 0 when all are there.

    int32_t getCheckInCount() const { return m_checkInCount; }
    void setCheckInCount(int32_t count) { m_checkInCount = count; }

    int32_t getMountID() const override { return -1; }
    int32_t getExp() const override { return m_exp; }
    int32_t getExpMax() const override { return m_expMax; }
    int32_t getMoney1() const override { return m_money1; }
    int32_t getMoney2() const override { return m_money2; }
    int32_t getMoney3() const override { return m_money3; }
    int32_t getFame() const override { return m_fame; }
    int32_t getGPoints() const override { return m_gPoints; }
    int32_t getDevote() const override { return m_devote; }
    int32_t getRebornMap() const override { return m_rebornMap; }
    int32_t getBattlePetId() const override { return getMainBattlePetID(); }
    int32_t getMaxPetCount() const override { return m_maxPetCount; }
    int32_t getBagGridCount() const override { return m_bagGridCount; }
    int32_t getEnergy() const override { return m_energy; }
    int32_t getBuyEnergyCount() const override { return m_buyEnergyCount; }
    int32_t getLadderRank() const override { return m_ladderRank; }
    int32_t getVipLevel() const override { return m_vipLevel; }
    int32_t getVipExpireLevel() const override { return m_vipExpireLevel; }
    int32_t getVipDayReward() const override { return m_vipDayReward; }
    int32_t getPayBonusRewardDay() const override { return m_payBonusRewardDay; }
    int32_t getEnableBonusReward() const override { return m_enableBonusReward; }
    int32_t getLoginRewardDay() const override;
    int32_t getGetLoginRewardDay() const override;
    int32_t getWikiCount() const override;
    int32_t getGetRewardWikiCount() const override;
    int32_t getDonateCount() const override;
    int32_t getGetRewardDonateCount() const override;

    std::string toStatString() const;
    std::string toStringMissionBytes() const;
    std::string toStringPlayerMissions() const;
    std::string toStringBattlePet() const;
    std::string toStringPetList() const;

    int32_t m_rebornMap = 0;
    int32_t m_exp = 0;
    int32_t m_expMax = 0;
    int32_t m_money1 = 0;
    int32_t m_money2 = 0;
    int32_t m_money3 = 0;
    int32_t m_energy = 0;  ///< As the server last sent it; see getRealEnergy.
    int8_t m_payBonusRewardDay = 0;
    int8_t m_enableBonusReward = 0;
    int8_t m_vipExpireLevel = 0;         ///< The VIP level that holds until m_vipExpireTime.
    std::vector<int32_t> m_formulaList;  ///< Learned.
    int32_t m_maxPetCount = 0;
    int16_t m_bagGridCount = 0;
    std::string m_extText1;  ///< The analytics call the account m_extText3 + "_" + m_extText1.
    std::string m_extText2;
    std::string m_extText3;
    int64_t m_energyBaseTime = 0;  ///< When the last point came back. All times are the client's, in ms.
    int32_t m_totalRecharge = 0;
    int16_t m_ladderRank = 0;
    int32_t m_fame = 0;
    int32_t m_gPoints = 0;
    int8_t m_buyEnergyCount = 0;
    int64_t m_vipExpireTime = 0;
    int8_t m_vipDayReward = 0;
    int32_t m_devote = 0;
    int32_t m_nextMission = 0;  ///< Of the main story.
    std::vector<engine::Ref<TAVPlayerMission>> m_playerMissionList;
    std::array<int32_t, BattlePositions> m_battlePetIDs{};
    std::map<int32_t, engine::Ref<TAVPlayerDungeon>> m_playerDungeonHash;
    std::map<int8_t, engine::Ref<TAVPlayerReward>> m_playerRewardHash;
    std::map<int32_t, engine::Ref<TAVMount>> m_mountHash;
    std::map<int32_t, engine::Ref<TAVPet>> m_petHash;
    std::vector<int32_t> m_sweepDungeonList;
    int32_t m_checkInCount = 0;
    int8_t m_vipLevel = 0;

private:
    static constexpr int MissionBytes = 1000;

    int32_t vipCount(int32_t TAVVip::*count, int32_t withoutRow = 0) const;
    int32_t rewardValue(int8_t type, int32_t TAVPlayerReward::*value) const;
    TAVPlayerReward& reward(int8_t type);  ///< Makes one when there is none.

    std::unique_ptr<TAVBag> m_ownBag;  // until it is installed
    std::array<uint8_t, MissionBytes> m_missionBytes{};
};
