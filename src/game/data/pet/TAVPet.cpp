/*
 * Computes a pet's attributes from stored base values, level, quality, talent and eaten fruits.
 * Code elsewhere addresses them by id: get() computes, set() stores a value and add() changes one
 * within its limits. One table, combatAttributes, ties the ids of each attribute to its members,
 * and get() calls itself for the parts of a total. Totals, talent shares and fruit limits are
 * therefore never stored here and follow each change of level or base. Pets are filled from server
 * bytes or from developers' test data.
 */
#include "game/data/pet/TAVPet.h"

#include <tuple>

#include "engine/util/QVDataBlock.h"
#include "engine/util/QVStringUtil.h"
#include "game/data/RecordText.h"
#include "game/data/TAVCommon.h"
#include "game/data/battle/TAVHelper.h"
#include "game/data/battle/TAVModelSkill.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/data/pet/TAVPetModel.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/tables/CGameData.h"
#include "game/data/world/TAVWorldBuff.h"

using namespace TAVAttrID;

namespace {

constexpr int32_t maxInt = TAVCommon::maxInt;
constexpr int32_t maxRate = 10000;

// Takes 64 bits so that callers can pass a sum that would wrap in 32 bits; the result lies between
// 0 and max.
int32_t clamped(int64_t value, int32_t max) {
    return static_cast<int32_t>(TAVCommon::valueOfNoOverflow(value, 0, max));
}

/// A combat attribute: the ids of its parts, and where they are kept.
struct CombatAttribute {
    int32_t total;
    int32_t talent;  ///< 0 for a rate: rates don't grow.
    int32_t fruit;
    // The base values are members of TAVModel and the fruits of TAVPet, hence the two pointer
    // types.
    int32_t TAVModel::*baseValue;
    int32_t TAVPet::*fruitValue;

    bool grows() const { return talent != 0; }
    // The id of a base value must directly follow that of its total.
    int32_t base() const { return total + 1; }
    // The id of a fruit limit must lie 10 above that of the fruit itself. Renumbering the ids
    // breaks both rules.
    int32_t maxFruit() const { return fruit + 10; }
};

// Order matters only to the searches, which take the first match. The last four are rates, marked
// by a talent id of 0.
constexpr CombatAttribute combatAttributes[] = {
    {HpMax, TalentHpMax, FruitHpMax, &TAVPet::m_baseHpMax, &TAVPet::m_fruitHpMax},
    {Speed, TalentSpeed, FruitSpeed, &TAVPet::m_baseSpeed, &TAVPet::m_fruitSpeed},
    {AtkMelee, TalentAtkMelee, FruitAtkMelee, &TAVPet::m_baseAtkMelee, &TAVPet::m_fruitAtkMelee},
    {AtkMagic, TalentAtkMagic, FruitAtkMagic, &TAVPet::m_baseAtkMagic, &TAVPet::m_fruitAtkMagic},
    {DefMelee, TalentDefMelee, FruitDefMelee, &TAVPet::m_baseDefMelee, &TAVPet::m_fruitDefMelee},
    {DefMagic, TalentDefMagic, FruitDefMagic, &TAVPet::m_baseDefMagic, &TAVPet::m_fruitDefMagic},
    {HitRate, 0, FruitHitRate, &TAVPet::m_baseHitRate, &TAVPet::m_fruitHitrate},
    {Dodge, 0, FruitDodge, &TAVPet::m_baseDodge, &TAVPet::m_fruitDodge},
    {Critical, 0, FruitCritical, &TAVPet::m_baseCritical, &TAVPet::m_fruitCritical},
    {Resilience, 0, FruitResilience, &TAVPet::m_baseResilience, &TAVPet::m_fruitResilience},
};

const CombatAttribute* findByFruit(int32_t attrID) {
    for (const CombatAttribute& attribute : combatAttributes) {
        if (attribute.fruit == attrID) return &attribute;
    }
    return nullptr;
}

/// How a base value grows with the level. Each entry leads to the level of the next one, the last to level
/// 120.
constexpr struct {
    // The entry also serves the first level of the next ten: level 10 uses the first row and 11
    // the second.
    int32_t fromLevel;
    // Each start must equal the end of the row before, or the curve jumps. The first row gives 10
    // + 9 levels of 5 tenths = 55, the second 55 + 10 of 7.5 = 130.
    int32_t startTenths;      ///< The value there, in tenths of the base.
    int32_t percentPerLevel;  ///< Of the base.
} growth[] = {
    {1, 10, 50},    {10, 55, 75},   {20, 130, 100},  {30, 230, 125},  {40, 355, 150},   {50, 505, 175},
    {60, 680, 200}, {70, 880, 225}, {80, 1105, 250}, {90, 1355, 275}, {100, 1630, 300}, {110, 1930, 325},
};

}  // namespace

TAVPet::TAVPet() : TAVModel(Pet) {}

// Attributes by id

int32_t TAVPet::get(int32_t attrID) const {
    // Leaves the lower ids to the base class. With HpMax above 0, this also keeps id 0 from
    // matching the talent id 0 of the rates.
    if (attrID < HpMax) return TAVModel::get(attrID);
    for (const CombatAttribute& attribute : combatAttributes) {
        if (attrID == attribute.total) {
            // Held in 64 bits so that the sums below are, too.
            const int64_t fruits = get(attribute.fruit);
            // A rate is its plain base plus fruits, without growth or talent.
            if (!attribute.grows()) return getTotal(attrID, get(attribute.base()) + fruits);
            // The base id matches nothing in this loop and ends in TAVModel::get, so the nested
            // calls come to an end.
            return getTotal(attrID, getGrown(this->*attribute.baseValue) + get(attribute.talent) + fruits);
        }
        if (attrID == attribute.talent) return getTalentAddAttrValue(get(attribute.base()));
        // The stored number is limited again on reading, because the limit moves with the level
        // and the base.
        if (attrID == attribute.fruit) return clamped(this->*attribute.fruitValue, get(attribute.maxFruit()));
        if (attrID == attribute.maxFruit()) {
            // Fruits can add up to an eighth of the grown base: 1850 allows 231. For a rate the
            // limit is 8 per level, so 120 at level 15.
            return clamped(attribute.grows() ? getGrown(this->*attribute.baseValue) / 8 : m_level * 8,
                           maxInt);
        }
    }
    return TAVModel::get(attrID);
}

// Stores a value outright and returns whether the id can be stored. Unlike add(), it checks
// neither the level against the pet's maximum nor hp against HpMax.
bool TAVPet::set(int32_t attrID, int32_t value) {
    switch (attrID) {
        case Level:
            m_level = TAVCommon::int2short(value);
            return true;
        case Exp:
            m_exp = clamped(value, maxInt);
            return true;
        case ExpMax:
            m_expMax = value;
            return true;
        case AtkType:
            m_atkType = TAVCommon::int2byte(value);
            return true;
        case Hp:
            m_hp = value;
            return true;
        case Talent:
            m_talent = value;
            return true;
        case RebornSkill1:
            m_activeSkill1 = value;
            return true;
        case RebornSkill2:
            m_activeSkill2 = value;
            return true;
        default:
            break;
    }
    for (const CombatAttribute& attribute : combatAttributes) {
        if (attrID == attribute.base()) {
            this->*attribute.baseValue = clamped(value, attribute.grows() ? maxInt : maxRate);
            return true;
        }
        if (attrID == attribute.fruit) {
            // The limit depends on level, quality and base, so set those before the fruits or the
            // value may be cut too low.
            this->*attribute.fruitValue = clamped(value, get(attribute.maxFruit()));
            return true;
        }
    }
    // Totals, talent shares and fruit limits end here, since they are computed.
    return false;
}

// Changes a value by a positive or negative amount and keeps it between 0 and its limit: 50
// experience less 80 gives 0. Other ids are ignored. The result is 0 in every case, so it says
// nothing about success.
int32_t TAVPet::add(int32_t attrID, int32_t value) {
    const int64_t by = value;
    if (attrID == Level) {
        // The maximum level depends on m_rLevel and m_quality. Experience is not touched.
        m_level =
            static_cast<int16_t>(clamped(m_level + by, TAVGameCfg::getPetMaxLevel(m_rLevel, m_quality)));
    } else if (attrID == Exp) {
        m_exp = clamped(m_exp + by, maxInt);
    } else if (attrID == Hp) {
        m_hp = clamped(m_hp + by, get(HpMax));
    } else if (const CombatAttribute* attribute = findByFruit(attrID)) {
        int32_t& eaten = this->*attribute->fruitValue;
        eaten = clamped(eaten + by, get(attribute->maxFruit()));
    }
    return 0;
}

// How the attributes are computed

int32_t TAVPet::getAttrValue(int32_t level, int32_t quality, int32_t rLevel, int32_t base) {
    // Growth by level comes first, then the factor for quality and rLevel is applied to the
    // result, with 100 as the whole.
    return TAVCommon::calcPercentValue(getBaseAttrValue(level, base),
                                       TAVGameCfg::getQualityBaseValue(quality, rLevel), 100);
}

int32_t TAVPet::getBaseAttrValue(int32_t level, int32_t base) {
    if (level <= 1) return base;
    int64_t value = int64_t{level} * base;  // Above level 120, which no pet reaches.
    if (level <= 120) {
        // Level 15 gives index 1, the row that starts at level 10; level 120 gives 11, the last
        // row.
        const auto& [fromLevel, startTenths, percentPerLevel] = growth[(level - 1) / 10];
        // With a base of 200 at level 15 this is 55 * 200 / 10 = 1100 plus 5 * 200 * 75 / 100 =
        // 750, so 1850. Each part drops its own fraction: a base of 3 at level 2 gives 3 + 1 = 4.
        value = int64_t{startTenths} * base / 10 + int64_t{level - fromLevel} * base * percentPerLevel / 100;
    }
    return static_cast<int32_t>(TAVCommon::valueOfNoOverflow(value, TAVCommon::minInt, maxInt));
}

int32_t TAVPet::getTalentAddAttrValue(int32_t base) const {
    // The talent works on the grown base, so its share rises with level and quality as well.
    return TAVCommon::calcPercentValue(m_talent, getGrown(base), 16000);
}

int64_t TAVPet::getGrown(int32_t base) const {
    return getAttrValue(m_level, m_quality, m_rLevel, base);
}

// Fruits

int32_t TAVPet::getFruitAttrIDByValue(int32_t value) {
    // The position is the fruit's number less 1, so this order is fixed and differs from
    // combatAttributes: 1 raises speed, 8 critical and 9 dodge.
    constexpr int32_t raisedBy[] = {
        FruitSpeed,    FruitHpMax,   FruitAtkMelee, FruitAtkMagic, FruitDefMelee,
        FruitDefMagic, FruitHitRate, FruitCritical, FruitDodge,    FruitResilience,
    };
    return value >= 1 && value <= 10 ? raisedBy[value - 1] : -1;
}

int32_t TAVPet::getMaxValueByAttrID(int32_t fruitAttrID) const {
    const CombatAttribute* attribute = findByFruit(fruitAttrID);
    return attribute ? get(attribute->maxFruit()) : 0;
}

int32_t TAVPet::getBaseAttrIDByFruitAttrID(int32_t fruitAttrID) {
    const CombatAttribute* attribute = findByFruit(fruitAttrID);
    // Gives the id of the total, not the id that base() returns; 0 if the id is no fruit.
    return attribute ? attribute->total : 0;
}

// The table row

TAVPetModel* TAVPet::getPetModel() const {
    return CGameData::instance()->getPetModel(m_modelId);
}

int32_t TAVPet::getRequiredLP() const {
    return getPetModel()->reqLp;
}

bool TAVPet::isImproveGroup(int32_t groupId) const {
    return getPetModel()->groupId == groupId;
}

bool TAVPet::sortPetByLevelAndRLevel(const TAVPet* a, const TAVPet* b) {
    // Lower level first, and rLevel decides between equal levels: (20, 1), (20, 2), (21, 0).
    return a && b && std::tie(a->m_level, a->m_rLevel) < std::tie(b->m_level, b->m_rLevel);
}

void TAVPet::addAllWorldBuff(std::vector<engine::Ref<TAVWorldBuff>> buffs) {
    // Replaces the whole list instead of adding to it.
    m_worldBuffList = std::move(buffs);
}

void TAVPet::toSkillHash(const std::vector<engine::Ref<TAVModelSkill>>& skills) {
    // Adds to the skills already there. To replace them, call clearSkill() first, as fromBytes
    // does.
    for (const engine::Ref<TAVModelSkill>& skill : skills) addSkill(skill);
}

void TAVPet::fromHashData(const std::map<std::string, std::string>& data) {
    // Developers write a key as "name" or as "m_name".
    const auto number = [&data](const std::string& key, int32_t otherwise) {
        // The short key wins: with "level" and "m_level" both given, "level" counts. The default
        // applies only if both are missing.
        const int32_t longKey = QVStringUtil::getHashInt(data, ("m_" + key).c_str(), otherwise);
        return QVStringUtil::getHashInt(data, key.c_str(), longKey);
    };
    m_id = number("id", 1000);
    m_name =
        QVStringUtil::getHashString(data, "name", QVStringUtil::getHashString(data, "m_name", "Pet").c_str());
    m_level = static_cast<int16_t>(number("level", 1));
    m_exp = number("exp", 0);
    m_expMax = number("expMax", 100);
    m_talent = number("talent", 0);
    m_atkType = static_cast<int8_t>(number("atkType", 0));
    // Tries "spirit", then "sprite", each in both forms, and then falls back to 10001.
    m_spriteID = number("spirit", number("sprite", 10001));
    m_ownerID = number("ownerID", 0);
    m_quality = static_cast<int8_t>(number("quality", 1));
    m_race = static_cast<int8_t>(number("race", 0));
    m_birthPlace = static_cast<int8_t>(number("birthPlace", 0));
    m_modelId = number("modelId", 1);
}

std::string TAVPet::toString() {
    const std::string own = RecordText()
                                .add("m_modelId", m_modelId)
                                .add("m_ownerID", m_ownerID)
                                .add("m_exp", m_exp)
                                .add("m_expMax", m_expMax)
                                .add("m_talent", m_talent)
                                .add("m_fruitSpeed", m_fruitSpeed)
                                .add("m_fruitHpMax", m_fruitHpMax)
                                .add("m_fruitAtkMelee", m_fruitAtkMelee)
                                .add("m_fruitAtkMagic", m_fruitAtkMagic)
                                .add("m_fruitDefMelee", m_fruitDefMelee)
                                .add("m_fruitDefMagic", m_fruitDefMagic)
                                .add("m_fruitHitrate", m_fruitHitrate)
                                .add("m_fruitCritical", m_fruitCritical)
                                .add("m_fruitDodge", m_fruitDodge)
                                .add("m_fruitResilience", m_fruitResilience)
                                .add("m_activeSkill1", m_activeSkill1)
                                .add("m_activeSkill2", m_activeSkill2)
                                .add("m_quality", m_quality)
                                .add("m_race", m_race)
                                .add("m_birthPlace", m_birthPlace)
                                .add("m_isBinding", m_isBinding)
                                .add("m_rLevel", m_rLevel);
    return TAVModel::toString() + own;
}

// Reads the server's record in wire order. It carries neither the current hp nor the two reborn
// skills, so these keep their earlier values.
void TAVPet::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    m_id = in.readInt();
    m_name = in.readUTF8wL();
    m_level = in.readShort();
    m_exp = in.readInt();
    m_expMax = in.readInt();
    m_talent = in.readInt();
    m_atkType = in.readSignedByte();
    m_baseHpMax = in.readInt();
    m_baseAtkMagic = in.readInt();
    m_baseAtkMelee = in.readInt();
    // Here melee defence comes before magic defence, while the fruits below have them the other
    // way round. Swapping two reads would exchange the values without any error, as all are plain
    // ints.
    m_baseDefMelee = in.readInt();
    m_baseDefMagic = in.readInt();
    m_baseSpeed = in.readInt();
    m_baseDodge = in.readInt();
    m_baseCritical = in.readInt();
    m_baseHitRate = in.readInt();
    m_baseResilience = in.readInt();
    m_spriteID = in.readInt();
    m_ownerID = in.readInt();
    m_autoSkillList = in.readIntArray(4);
    m_quality = in.readSignedByte();
    m_race = in.readSignedByte();
    m_birthPlace = in.readSignedByte();
    m_modelId = in.readInt();
    m_isBinding = in.readBool();
    m_rLevel = in.readSignedByte();
    // Fruits are stored as sent, without a limit; get() applies it when they are read.
    m_fruitAtkMagic = in.readInt();
    m_fruitAtkMelee = in.readInt();
    m_fruitDefMagic = in.readInt();
    m_fruitDefMelee = in.readInt();
    m_fruitSpeed = in.readInt();
    m_fruitHpMax = in.readInt();
    m_fruitCritical = in.readInt();
    m_fruitDodge = in.readInt();
    m_fruitHitrate = in.readInt();
    m_fruitResilience = in.readInt();
    // Clears the old skills first, because toSkillHash only adds. Otherwise a pet read twice would
    // keep skills that the new record lacks.
    clearSkill();
    toSkillHash(in.readObjectList<TAVModelSkill>());
    addAllWorldBuff(in.readObjectList<TAVWorldBuff>());
    // Comes after both lists, so it is only right if they were read completely.
    m_job = in.readSignedByte();
}
