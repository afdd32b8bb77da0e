/*
 * Answers questions about a skill that only its buffs can answer, and names the columns of the
 * skill table. A skill row holds just the IDs of its two buffs. The methods fetch the buff rows
 * from CGameData at each call and compare their power, so nothing is cached in the skill.
 */
#include "game/data/battle/TAVSkill.h"

#include "game/data/battle/TAVBuffModel.h"
#include "game/data/tables/CGameData.h"

// Adds up what the two buffs give to one kind of power; 0 when neither matches. With values 10 and
// 15 of the same power, the result is 25.
int TAVSkill::getPassivePowerValue(int16_t power) const {
    int sum = 0;
    // Both slots are counted separately, so the same buff in both counts twice.
    for (const int id : {buff1, buff2}) {
        const TAVBuffModel* buff = CGameData::instance()->getBuffModel(id);
        if (buff->power == power) sum += buff->powerValue;
    }
    return sum;
}

bool TAVSkill::isResurrectSkil() const {
    constexpr int kResurrects = 24;
    CGameData* data = CGameData::instance();
    // One matching buff is enough; the second is looked up only when the first doesn't match.
    return data->getBuffModel(buff1)->power == kResurrects || data->getBuffModel(buff2)->power == kResurrects;
}

std::span<const TableColumn<TAVSkill>> TAVSkill::columns() {
    // The list is static so that the returned span stays valid. Only reqLevel is given an explicit
    // Byte kind; the other columns name just their member.
    static constexpr TableColumn<TAVSkill> list[] = {
        {"id", &TAVSkill::id},
        {"level", &TAVSkill::level},
        {"icon", &TAVSkill::icon},
        {"name", &TAVSkill::name},
        {"info", &TAVSkill::info},
        {"type", &TAVSkill::type},
        {"atkType", &TAVSkill::atkType},
        {"job", &TAVSkill::job},
        {"reqLevel", &TAVSkill::reqLevel, TableColumn<TAVSkill>::Byte},
        {"cdRound", &TAVSkill::cdRound},
        {"reqMoney1", &TAVSkill::reqMoney1},
        {"reqMoney2", &TAVSkill::reqMoney2},
        {"reqMoney3", &TAVSkill::reqMoney3},
        {"reqItemID", &TAVSkill::reqItemID},
        {"reqItemCount", &TAVSkill::reqItemCount},
        {"range", &TAVSkill::range},
        {"useType", &TAVSkill::useType},
        {"useValue", &TAVSkill::useValue},
        {"powerHitrate1", &TAVSkill::powerHitrate1},
        {"powerHitrate2", &TAVSkill::powerHitrate2},
        {"bonus", &TAVSkill::bonus},
        {"threat", &TAVSkill::threat},
        {"buff1", &TAVSkill::buff1},
        {"buff2", &TAVSkill::buff2},
        {"actorReadyAniID", &TAVSkill::actorReadyAniID},
        {"actorSkillReadySprID", &TAVSkill::actorSkillReadySprID},
        {"actorMoveType", &TAVSkill::actorMoveType},
        {"actorAttackAniID", &TAVSkill::actorAttackAniID},
        {"atkEffSprID", &TAVSkill::atkEffSprID},
        {"targetColSprID", &TAVSkill::targetColSprID},
        {"actorAtkColType", &TAVSkill::actorAtkColType},
        {"powerInfo", &TAVSkill::powerInfo},
    };
    return list;
}
