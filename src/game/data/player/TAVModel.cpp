/*
 * Answers attribute queries by id and keeps the skills, buffs and helpers of a creature. `get`
 * reads level and hit points directly, finds a combat attribute by computing a table index from
 * its id, and searches a second table for the rest. A combat total is summed anew at each call
 * from equipment, learned passive skills and world buffs. So a change to those lists shows in the
 * next `get`, with nothing to refresh.
 */
#include "game/data/player/TAVModel.h"

#include <algorithm>

#include "game/data/RecordText.h"
#include "game/data/TAVCommon.h"
#include "game/data/battle/TAVBuffModel.h"
#include "game/data/battle/TAVHelper.h"
#include "game/data/battle/TAVModelSkill.h"
#include "game/data/battle/TAVSkill.h"
#include "game/data/item/TAVPowerType.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/tables/CGameData.h"
#include "game/data/world/TAVWorldBuff.h"
#include "platform/engine/base/Log.h"

namespace {

using Getter = int32_t (TAVModel::*)() const;

/// The attributes that have no bonuses.
constexpr struct {
    int32_t id;
    // Most of these getters are virtual, and a call through a member pointer still reaches the
    // override. So one table serves all subclasses.
    Getter get;
} plainAttributes[] = {
    {TAVAttrID::Exp, &TAVModel::getExp},
    {TAVAttrID::ExpMax, &TAVModel::getExpMax},
    {TAVAttrID::Sex, &TAVModel::getSex},
    {TAVAttrID::Job, &TAVModel::getJob},
    {TAVAttrID::Money1, &TAVModel::getMoney1},
    {TAVAttrID::Money2, &TAVModel::getMoney2},
    {TAVAttrID::Money3, &TAVModel::getMoney3},
    {TAVAttrID::GridX, &TAVModel::getGx},
    {TAVAttrID::GridY, &TAVModel::getGy},
    {TAVAttrID::RebornMap, &TAVModel::getRebornMap},
    {TAVAttrID::AtkType, &TAVModel::getAtkType},
    {TAVAttrID::BuyEnergyCount, &TAVModel::getBuyEnergyCount},
    {TAVAttrID::Mode, &TAVModel::getMode},
    {TAVAttrID::PKWinCount, &TAVModel::getPKWinCount},
    {TAVAttrID::LoginRewardDay, &TAVModel::getLoginRewardDay},
    {TAVAttrID::GetLoginRewardDay, &TAVModel::getGetLoginRewardDay},
    {TAVAttrID::LadderRank, &TAVModel::getLadderRank},
    {TAVAttrID::Fame, &TAVModel::getFame},
    {TAVAttrID::GPoints, &TAVModel::getGPoints},
    {TAVAttrID::MainBattlePet, &TAVModel::getBattlePetId},
    {TAVAttrID::Talent, &TAVModel::getTalent},
    {TAVAttrID::Energy, &TAVModel::getEnergy},
    {TAVAttrID::VipLevel, &TAVModel::getVipLevel},
    {TAVAttrID::Devote, &TAVModel::getDevote},
    {TAVAttrID::WikiCount, &TAVModel::getWikiCount},
    {TAVAttrID::GetRewardWikiCount, &TAVModel::getGetRewardWikiCount},
    {TAVAttrID::DonateCount, &TAVModel::getDonateCount},
    {TAVAttrID::GetRewardDonateCount, &TAVModel::getGetRewardDonateCount},
    {TAVAttrID::PayBonusRewardDay, &TAVModel::getPayBonusRewardDay},
    {TAVAttrID::EnableBonusReward, &TAVModel::getEnableBonusReward},
    {TAVAttrID::VipExpireLevel, &TAVModel::getVipExpireLevel},
    {TAVAttrID::MaxPetCount, &TAVModel::getMaxPetCount},
    {TAVAttrID::BagGridCount, &TAVModel::getBagGridCount},
    {TAVAttrID::RebornSkill1, &TAVModel::getPetRebornSkill1},
    {TAVAttrID::RebornSkill2, &TAVModel::getPetRebornSkill2},
};

// Rates count in 1/10000, so this is 100%.
constexpr int32_t maxRate = 10000;

/// The combat attributes, in the order of their ids, from TAVAttrID::HpMax on. Each has two ids: total and
/// base.
constexpr struct {
    Getter base;
    // Limits only the answer for the base id. The total is computed from the base before this
    // limit.
    int32_t maxBase;
    // The type of the bonuses that add an amount; `percent` is the type of those that add a share.
    int16_t flat;
    int16_t percent;
} combatAttributes[] = {
    {&TAVModel::getBaseHpMax, TAVCommon::maxInt, TAVPowerType::HpMax, TAVPowerType::HpMaxPercent},
    {&TAVModel::getSpeed, TAVCommon::maxInt, TAVPowerType::Speed, TAVPowerType::SpeedPercent},
    {&TAVModel::getBaseDodge, maxRate, TAVPowerType::Dodge, TAVPowerType::DodgePercent},
    {&TAVModel::getBaseResilience, maxRate, TAVPowerType::Resilience, TAVPowerType::ResiliencePercent},
    {&TAVModel::getBaseAtkMelee, TAVCommon::maxInt, TAVPowerType::AtkMelee, TAVPowerType::AtkMeleePercent},
    {&TAVModel::getBaseAtkMagic, TAVCommon::maxInt, TAVPowerType::AtkMagic, TAVPowerType::AtkMagicPercent},
    {&TAVModel::getBaseDefMelee, TAVCommon::maxInt, TAVPowerType::DefMelee, TAVPowerType::DefMeleePercent},
    {&TAVModel::getBaseDefMagic, TAVCommon::maxInt, TAVPowerType::DefMagic, TAVPowerType::DefMagicPercent},
    {&TAVModel::getBaseCritical, maxRate, TAVPowerType::Critical, TAVPowerType::CriticalPercent},
    {&TAVModel::getBaseHitrate, maxRate, TAVPowerType::HitRate, TAVPowerType::HitRatePercent},
};

// Negative values become 0. The parameter has 64 bits so that a sum can exceed 32 bits before it
// is limited.
int32_t clamped(int64_t value, int32_t max) {
    return static_cast<int32_t>(TAVCommon::valueOfNoOverflow(value, 0, max));
}

/// The bonuses that raise a value, by their source.
struct Bonuses {
    int64_t equipment = 0;
    int64_t skills = 0;
    int64_t skillPercent = 0;
    int64_t buffs = 0;
    int64_t buffPercent = 0;

    // Adds to what is already there, so a second call with another pair of types merges both kinds
    // before anything is applied.
    void add(const TAVModel& model, int16_t flat, int16_t percent) {
        equipment += model.getEquipPowerValue(flat);
        skills += model.getPassiveSkillPowerValue(flat);
        skillPercent += model.getPassiveSkillPowerValue(percent);
        buffs += model.getWorldBuffPowerValue(flat) + model.getBattleBuffPowerValue(flat);
        buffPercent += model.getWorldBuffPowerValue(percent) + model.getBattleBuffPowerValue(percent);
    }

    // The order matters, because each percentage raises only what was added before it. With a
    // value of 1000, skillPercent 1000, equipment 200, skills 50, buffPercent 2000 and buffs 30:
    // 1000 becomes 1100, then 1350, then 1620, and the result is 1650. The flat buff amount comes
    // last, so no percentage raises it.
    int32_t appliedTo(int64_t value) const {
        const int64_t trained = TAVCommon::calcPercentValue(value, 10000 + skillPercent, 10000);
        const int64_t equipped = trained + equipment + skills;
        const int64_t buffed = TAVCommon::calcPercentValue(equipped, 10000 + buffPercent, 10000);
        return clamped(buffed + buffs, TAVCommon::maxInt);
    }
};

}  // namespace

TAVModel::TAVModel() = default;
TAVModel::TAVModel(Type type) : m_type(type) {}
TAVModel::~TAVModel() = default;

// Attributes by id

int32_t TAVModel::get(int32_t attrID) const {
    if (attrID == TAVAttrID::Level) return m_level;
    if (attrID == TAVAttrID::Hp) return m_hp;
    if (attrID >= TAVAttrID::HpMax && attrID <= TAVAttrID::BaseHitRate) {
        // Two neighbouring ids share an entry: AtkMelee is 23 and BaseAtkMelee 24, and both (23 -
        // 15) / 2 and (24 - 15) / 2 give 4. A row that is inserted, removed or moved in the table
        // shifts the meaning of the ids after it.
        const auto& attribute = combatAttributes[(attrID - TAVAttrID::HpMax) / 2];
        const int32_t base = (this->*attribute.base)();
        // The pairs start at 15, so the totals are odd and the bases even.
        const bool isBase = attrID % 2 == 0;
        if (isBase) return clamped(base, attribute.maxBase);
        const int32_t total = getTotal(attrID, base);
        // Dodge is the only total held to 100% here. The totals of the other rates can go above
        // 10000.
        return attrID == TAVAttrID::Dodge ? std::min(total, maxRate) : total;
    }
    // Ids that can only be written, such as VipDayReward, have no entry. They end in the log line
    // below and return 0, which a caller can't tell from a real 0.
    for (const auto& attribute : plainAttributes) {
        if (attribute.id == attrID) return (this->*attribute.get)();
    }
    engine::log("TAVModel::get: unknown attrID=%i", attrID);
    return 0;
}

// `attrID` must lie between HpMax and BaseHitRate, because the index isn't checked here. `get`
// tests the range before it calls.
int32_t TAVModel::getTotal(int32_t attrID, int64_t value) const {
    const auto& attribute = combatAttributes[(attrID - TAVAttrID::HpMax) / 2];
    // Melee and magic attack also take the bonuses of the common Atk types, on top of their own.
    const bool isAttack = attrID == TAVAttrID::AtkMelee || attrID == TAVAttrID::AtkMagic;
    return isAttack ? getPowerValue(value, attribute.flat, attribute.percent, TAVPowerType::Atk,
                                    TAVPowerType::AtkPercent)
                    : getPowerValue(value, attribute.flat, attribute.percent);
}

int32_t TAVModel::getPowerValue(int64_t value, int16_t flat, int16_t percent) const {
    Bonuses bonuses;
    bonuses.add(*this, flat, percent);
    return bonuses.appliedTo(value);
}

int32_t TAVModel::getPowerValue(int64_t value, int16_t flat1, int16_t percent1, int16_t flat2,
                                int16_t percent2) const {
    // The shares of both pairs are summed before they multiply: 10% and 5% from skills raise the
    // value by 15%, not by 15.5%.
    Bonuses bonuses;
    bonuses.add(*this, flat1, percent1);
    bonuses.add(*this, flat2, percent2);
    return bonuses.appliedTo(value);
}

int64_t TAVModel::getPassiveSkillPowerValue(int16_t type) const {
    int64_t sum = 0;
    for (const auto& [id, learned] : m_skillHash) {
        // `learned` is used without a null check. `addSkill` and `setSkillHash` keep nulls out,
        // and code that writes to the public map directly must do the same. The table row can be
        // null, and then the skill adds nothing.
        const TAVSkill* skill = learned->getSkill();
        if (skill && skill->isUsePassivePower()) sum += skill->getPassivePowerValue(type);
    }
    return sum;
}

// Not the same as a sum other than 0: two skills with 5 and -5 cancel out in the sum, but here the
// answer is true.
bool TAVModel::isHasPassiveSkillPower(int16_t type) const {
    return std::any_of(m_skillHash.begin(), m_skillHash.end(), [type](const auto& entry) {
        const TAVSkill* skill = entry.second->getSkill();
        return skill && skill->isUsePassivePower() && skill->getPassivePowerValue(type) != 0;
    });
}

int64_t TAVModel::getWorldBuffPowerValue(int16_t type) const {
    int64_t sum = 0;
    for (const engine::Ref<TAVWorldBuff>& buff : getWorldBuffList()) {
        // The buff holds only its id here; kind and amount come from the table. A row has one
        // kind, so a buff counts for a single type, and a buff without a row counts for none.
        const TAVBuffModel* row = CGameData::instance()->getBuffModel(buff->m_id);
        if (row && row->power == type) sum += row->powerValue;
    }
    return sum;
}

// Learned skills

void TAVModel::addSkill(TAVModelSkill* skill) {
    // The key is copied from the skill now. If its id changes later, the entry stays under the old
    // one.
    if (skill) m_skillHash[skill->m_skillID] = skill;
}

void TAVModel::removeSkill(int32_t skillID) {
    m_skillHash.erase(skillID);
}

void TAVModel::clearSkill() {
    m_skillHash.clear();
}

void TAVModel::setSkillHash(std::map<int32_t, engine::Ref<TAVModelSkill>> skills) {
    // Works on the by-value parameter, so the caller's map keeps its entries. Nulls must go before
    // the move, because the loops over the skills don't check for them.
    std::erase_if(skills, [](const auto& entry) { return !entry.second; });
    m_skillHash = std::move(skills);
}

TAVModelSkill* TAVModel::getModelSkill(int32_t skillID) const {
    const auto found = m_skillHash.find(skillID);
    return found == m_skillHash.end() ? nullptr : found->second.get();
}

// Null has two meanings: the skill isn't learned, or it is learned but has no table row.
TAVSkill* TAVModel::getSkill(int32_t skillID) const {
    const TAVModelSkill* learned = getModelSkill(skillID);
    return learned ? learned->getSkill() : nullptr;
}

// Appends in ascending order of skill id. What the list held before stays in it.
void TAVModel::getActiveSkillList(std::vector<engine::Ref<TAVModelSkill>>& list, int32_t) const {
    for (const auto& [id, learned] : m_skillHash) {
        const TAVSkill* skill = learned->getSkill();
        if (skill && skill->type == TAVSkill::Active) list.push_back(learned);
    }
}

std::string TAVModel::toStringSkillList() const {
    std::string text;
    for (const auto& [id, learned] : m_skillHash) {
        if (!text.empty()) text += "\n";
        text += learned->toString();
    }
    return text;
}

// Automatic skills

int32_t TAVModel::getAutoSkill(int32_t index) const {
    // The sign is tested before the cast, since a negative index would turn into a huge size_t.
    const bool inside = index >= 0 && static_cast<size_t>(index) < m_autoSkillList.size();
    return inside ? m_autoSkillList[static_cast<size_t>(index)] : -1;
}

void TAVModel::setAutoSkill(int32_t index, int32_t skillID) {
    const bool inside = index >= 0 && static_cast<size_t>(index) < m_autoSkillList.size();
    // The list never grows here: an index past its end is ignored, so the list must have its size
    // beforehand.
    if (inside) m_autoSkillList[static_cast<size_t>(index)] = skillID;
}

TAVSkill* TAVModel::getNextAutoSkill(int32_t turn) const {
    // Also keeps the remainder below from dividing by zero.
    if (m_autoSkillList.empty()) return nullptr;
    // Wraps around: with three entries, turn 4 uses index 1. The result is null when the entry
    // names a skill that isn't learned.
    return getSkill(getAutoSkill(turn % static_cast<int32_t>(m_autoSkillList.size())));
}

// Buffs

bool TAVModel::isBuff(int32_t status) {
    // A status can be neither buff nor debuff: 7, for example, fails both tests.
    return status == 5 || status == 6 || status == 8;
}

bool TAVModel::isDebuff(int32_t status) {
    return status >= 1 && status <= 4;
}

void TAVModel::addWorldBuff(TAVWorldBuff* buff) {
    // Duplicates are allowed. A buff added twice counts twice in the bonuses and needs two
    // removals.
    if (buff) m_worldBuffList.push_back(buff);
}

int32_t TAVModel::removeWorldBuff(int32_t id) {
    const auto found = std::find_if(m_worldBuffList.begin(), m_worldBuffList.end(),
                                    [id](const auto& buff) { return buff->m_id == id; });
    if (found == m_worldBuffList.end()) return -2;
    // Removes only the first buff with this id.
    m_worldBuffList.erase(found);
    return 0;
}

// Hired helpers

void TAVModel::addHelper(TAVHelper* helper) {
    if (helper) m_helperList.push_back(helper);
}

void TAVModel::removeHelper(TAVHelper* helper) {
    // Compares pointers, not ids, and a null matches nothing because `addHelper` stores none.
    std::erase_if(m_helperList, [helper](const auto& hired) { return hired == helper; });
}

void TAVModel::removeHelperByID(int32_t id) {
    // An unknown id gives null, which removes nothing. If two helpers share the id, only the first
    // found goes.
    removeHelper(getHelper(id));
}

TAVHelper* TAVModel::getHelper(int32_t id) const {
    const auto found = std::find_if(m_helperList.begin(), m_helperList.end(),
                                    [id](const auto& helper) { return helper->m_id == id; });
    return found == m_helperList.end() ? nullptr : found->get();
}

std::string TAVModel::toString() {
    // Prints the stored fields, so the combat values appear without bonuses.
    return RecordText()
        .add("m_id", m_id)
        .add("m_type", m_type)
        .add("m_name", m_name)
        .add("m_level", m_level)
        .add("m_atkType", m_atkType)
        .add("m_hp", m_hp)
        .add("m_spriteID", m_spriteID)
        .add("m_baseHpMax", m_baseHpMax)
        .add("m_baseSpeed", m_baseSpeed)
        .add("m_baseDodge", m_baseDodge)
        .add("m_baseResilience", m_baseResilience)
        .add("m_baseAtkMelee", m_baseAtkMelee)
        .add("m_baseAtkMagic", m_baseAtkMagic)
        .add("m_baseDefMelee", m_baseDefMelee)
        .add("m_baseDefMagic", m_baseDefMagic)
        .add("m_baseCritical", m_baseCritical)
        .add("m_baseHitRate", m_baseHitRate)
        .add("m_firstDialog", m_firstDialog)
        .add("m_winDialog", m_winDialog)
        .add("m_deadDialog", m_deadDialog);
}
