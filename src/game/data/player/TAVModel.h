#pragma once

#include <cstdint>
#include <map>
#include <string>
#include <vector>

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

class TAVHelper;
class TAVModelSkill;
class TAVSkill;
class TAVWorldBuff;

/// A creature: the own player, another player, a pet, a monster or a hired helper.
///
/// Views, battles and pushes know a creature's attributes by id (TAVAttrID). `get` answers with all bonuses
/// of equipment, passive skills and buffs; `set` and `add` keep a value within its limits.
class TAVModel : public TAVIData, public engine::Object {
public:
    enum Type : uint8_t { OwnPlayer = 0, Pet = 2, Other = 3 };

    TAVModel();
    ~TAVModel() override;

    // Attributes by id

    /// 0 for an attribute that this creature doesn't have. TAVPet has its own `get`, which isn't virtual:
    /// call it through a TAVPet.
    int32_t get(int32_t attrID) const;
    /// False when this creature has no such value.
    virtual bool set(int32_t /*attrID*/, int32_t /*value*/) { return false; }
    virtual int32_t add(int32_t /*attrID*/, int32_t /*value*/) { return -1; }

    /// The value with all bonuses of one kind. `flat` and `percent` are its two types in TAVPowerType: an
    /// amount, and a share in 1/10000. Passive skills raise the value before the equipment is added; buffs
    /// raise the sum.
    int32_t getPowerValue(int64_t value, int16_t flat, int16_t percent) const;
    int32_t getPowerValue(int64_t value, int16_t flat1, int16_t percent1, int16_t flat2,
                          int16_t percent2) const;
    virtual int32_t getEquipPowerValue(int16_t /*type*/) const { return 0; }
    int64_t getPassiveSkillPowerValue(int16_t type) const;
    bool isHasPassiveSkillPower(int16_t type) const;
    int64_t getWorldBuffPowerValue(int16_t type) const;
    int64_t getBattleBuffPowerValue(int16_t /*type*/) const { return 0; }  ///< The server computes battles.

    // The base of each combat attribute, without bonuses

    int32_t getBaseHpMax() const { return m_baseHpMax; }
    int32_t getSpeed() const { return m_baseSpeed; }
    int32_t getBaseDodge() const { return m_baseDodge; }
    int32_t getBaseResilience() const { return m_baseResilience; }
    int32_t getBaseAtkMelee() const { return m_baseAtkMelee; }
    int32_t getBaseAtkMagic() const { return m_baseAtkMagic; }
    int32_t getBaseDefMelee() const { return m_baseDefMelee; }
    int32_t getBaseDefMagic() const { return m_baseDefMagic; }
    int32_t getBaseCritical() const { return m_baseCritical; }
    int32_t getBaseHitrate() const { return m_baseHitRate; }
    int32_t getCritical() const { return 0; }

    // Only some creatures have these. They are 0 for all others

    virtual int32_t getTeamID() const { return 0; }
    virtual void setTeamID(int32_t /*teamID*/) {}
    virtual int64_t getMap() const { return 0; }
    virtual void setMap(int64_t /*mapID*/) {}
    virtual int32_t getGx() const { return 0; }
    virtual int32_t getGy() const { return 0; }
    virtual int32_t getMountID() const { return 0; }
    virtual int32_t getSex() const { return 0; }
    virtual int32_t getJob() const { return 0; }
    virtual int32_t getMode() const { return 0; }
    int32_t getAtkType() const { return m_atkType; }
    virtual int32_t getExp() const { return 0; }
    virtual int32_t getExpMax() const { return 0; }
    virtual int32_t getTalent() const { return 0; }
    virtual int32_t getPetRebornSkill1() const { return 0; }
    virtual int32_t getPetRebornSkill2() const { return 0; }
    virtual int32_t getMoney1() const { return 0; }
    virtual int32_t getMoney2() const { return 0; }
    virtual int32_t getMoney3() const { return 0; }
    virtual int32_t getFame() const { return 0; }
    virtual int32_t getGPoints() const { return 0; }
    virtual int32_t getDevote() const { return 0; }
    virtual int32_t getRebornMap() const { return 0; }
    virtual int32_t getBattlePetId() const { return 0; }
    virtual int32_t getMaxPetCount() const { return 0; }
    virtual int32_t getBagGridCount() const { return 0; }
    virtual int32_t getEnergy() const { return 0; }
    virtual int32_t getBuyEnergyCount() const { return 0; }
    int32_t getPKWinCount() const { return 0; }
    virtual int32_t getLadderRank() const { return 0; }
    int32_t getSkipAnimCount() const { return 0; }
    virtual int32_t getVipLevel() const { return 0; }
    virtual int32_t getVipExpireLevel() const { return 0; }
    virtual int32_t getVipDayReward() const { return 0; }
    virtual int32_t getPayBonusRewardDay() const { return 0; }
    virtual int32_t getEnableBonusReward() const { return 0; }
    virtual int32_t getLoginRewardDay() const { return 0; }
    virtual int32_t getGetLoginRewardDay() const { return 0; }
    virtual int32_t getWikiCount() const { return 0; }
    virtual int32_t getGetRewardWikiCount() const { return 0; }
    virtual int32_t getDonateCount() const { return 0; }
    virtual int32_t getGetRewardDonateCount() const { return 0; }

    // Learned skills, by skill id

    void addSkill(TAVModelSkill* skill);  ///< Replaces a skill with the same id.
    void removeSkill(int32_t skillID);
    void clearSkill();
    void setSkillHash(std::map<int32_t, engine::Ref<TAVModelSkill>> skills);
    const std::map<int32_t, engine::Ref<TAVModelSkill>>& getSkillHash() const { return m_skillHash; }
    int32_t getSkillSize() const { return static_cast<int32_t>(m_skillHash.size()); }
    TAVModelSkill* getModelSkill(int32_t skillID) const;
    TAVSkill* getSkill(int32_t skillID) const;  ///< The table row of a learned skill, at its level.
    /// Adds the learned skills that are used in battle, not those that always work.
    void getActiveSkillList(std::vector<engine::Ref<TAVModelSkill>>& list, int32_t /*unused*/ = 0) const;
    std::string toStringSkillList() const;

    // The skills that an automatic battle uses in turn; 0 for none

    int32_t getAutoSkill(int32_t index) const;  ///< -1 outside the list.
    void setAutoSkill(int32_t index, int32_t skillID);
    TAVSkill* getNextAutoSkill(int32_t turn) const;

    // Buffs

    static bool isBuff(int32_t status);
    static bool isDebuff(int32_t status);
    virtual void addWorldBuff(TAVWorldBuff* buff);
    virtual int32_t removeWorldBuff(int32_t id);  ///< 0, or -2 when there was none.
    const std::vector<engine::Ref<TAVWorldBuff>>& getWorldBuffList() const { return m_worldBuffList; }

    // Hired helpers

    void addHelper(TAVHelper* helper);
    void removeHelper(TAVHelper* helper);
    void removeHelperByID(int32_t id);
    TAVHelper* getHelper(int32_t id) const;

    std::string toString() override;
    void fromBytes(const uint8_t*, uint32_t) override {}

    int32_t m_id = 0;
    uint8_t m_type = Other;
    std::string m_name;
    int16_t m_level = 0;
    int8_t m_atkType = 0;
    int32_t m_hp = 0;
    int32_t m_spriteID = 0;
    int32_t m_baseHpMax = 0;
    int32_t m_baseSpeed = 0;
    int32_t m_baseDodge = 0;
    int32_t m_baseResilience = 0;
    int32_t m_baseAtkMelee = 0;
    int32_t m_baseAtkMagic = 0;
    int32_t m_baseDefMelee = 0;
    int32_t m_baseDefMagic = 0;
    int32_t m_baseCritical = 0;
    int32_t m_baseHitRate = 0;
    std::string m_firstDialog;  ///< Monsters speak when a battle begins, when they win and when they die.
    std::string m_winDialog;
    std::string m_deadDialog;
    std::vector<int32_t> m_autoSkillList;
    std::map<int32_t, engine::Ref<TAVModelSkill>> m_skillHash;
    std::vector<engine::Ref<TAVWorldBuff>> m_worldBuffList;  ///< A player and its pets share them.
    std::vector<engine::Ref<TAVHelper>> m_helperList;

protected:
    explicit TAVModel(Type type);
    /// The total of a combat attribute (HpMax to HitRate). `value` is the attribute without bonuses.
    int32_t getTotal(int32_t attrID, int64_t value) const;
};
