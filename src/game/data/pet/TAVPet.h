#pragma once

#include "game/data/player/TAVModel.h"

class TAVPetModel;

/// A pet.
///
/// Six of its combat attributes grow with the level and the quality: maximum hit points, speed, both attacks
/// and both defences. Talent and fruits add to them. Hit rate, dodge, critical and resilience don't grow;
/// only fruits add to them.
class TAVPet : public TAVModel {
public:
    TAVPet();

    // Attributes by id

    int32_t get(int32_t attrID) const;
    bool set(int32_t attrID, int32_t value) override;
    int32_t add(int32_t attrID, int32_t value) override;

    // How the attributes are computed

    static int32_t getAttrValue(int32_t level, int32_t quality, int32_t rLevel, int32_t base);
    static int32_t getBaseAttrValue(int32_t level, int32_t base);  ///< Without the quality.
    int32_t getTalentAddAttrValue(int32_t base) const;

    // Fruits

    /// The fruit attribute that a fruit with this value raises, or -1.
    static int32_t getFruitAttrIDByValue(int32_t value);
    int32_t getMaxValueByAttrID(int32_t fruitAttrID) const;  ///< The most that fruits can add.
    /// The total to which these fruits add: TAVAttrID::HpMax for FruitHpMax. 0 for an unknown id.
    static int32_t getBaseAttrIDByFruitAttrID(int32_t fruitAttrID);

    // The table row

    TAVPetModel* getPetModel() const;
    int32_t getRequiredLP() const;  ///< Leadership that its owner needs to take it into battle.
    bool isImproveGroup(int32_t groupId) const;

    /// For sorting: the lower level comes first, then the pet that was reborn less often.
    static bool sortPetByLevelAndRLevel(const TAVPet* a, const TAVPet* b);

    void addAllWorldBuff(std::vector<engine::Ref<TAVWorldBuff>> buffs);  ///< Replaces the buffs that it has.
    void toSkillHash(const std::vector<engine::Ref<TAVModelSkill>>& skills);

    int32_t getOwnerID() const { return m_ownerID; }
    void setOwnerID(int32_t ownerID) { m_ownerID = ownerID; }
    int32_t getRace() const { return m_race; }
    bool isBinding() const { return m_isBinding; }
    int32_t getExp() const override { return m_exp; }
    int32_t getExpMax() const override { return m_expMax; }
    int32_t getJob() const override { return m_job; }
    int32_t getTalent() const override { return m_talent; }
    int32_t getPetRebornSkill1() const override { return m_activeSkill1; }
    int32_t getPetRebornSkill2() const override { return m_activeSkill2; }

    void fromHashData(const std::map<std::string, std::string>& data);
    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    int32_t m_ownerID = 0;
    int32_t m_modelId = 0;
    int32_t m_exp = 0;
    int32_t m_expMax = 0;
    int32_t m_talent = 0;
    int32_t m_fruitSpeed = 0;
    int32_t m_fruitHpMax = 0;
    int32_t m_fruitAtkMelee = 0;
    int32_t m_fruitAtkMagic = 0;
    int32_t m_fruitDefMelee = 0;
    int32_t m_fruitDefMagic = 0;
    int32_t m_fruitHitrate = 0;
    int32_t m_fruitCritical = 0;
    int32_t m_fruitDodge = 0;
    int32_t m_fruitResilience = 0;
    int32_t m_activeSkill1 = 0;  ///< The skills that it keeps when it is reborn.
    int32_t m_activeSkill2 = 0;
    int8_t m_quality = 0;
    int8_t m_race = 0;
    int8_t m_birthPlace = 0;
    bool m_isBinding = false;
    int8_t m_rLevel = 0;  ///< How often it was reborn.
    int8_t m_job = 0;

private:
    int64_t getGrown(int32_t base) const;  ///< The base value at the pet's level and quality.
};
