/*
 * Builds a pet from its model in CGameData and a set of fixed values, then teaches it the skills
 * that its level allows. Among the attributes, only the attack type and the talent come from the
 * model; the others are the same for each kind and level.
 */
#pragma once

#include "game/data/pet/TAVPet.h"
#include "game/data/pet/TAVPetModel.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/tables/CGameData.h"
#include "tests/support/LearnedSkill.h"

/// A pet of this kind and level, with the skills that it learns up to there.
inline TAVPet* petOfKind(int32_t kind, int16_t level) {
    // The tables must know this kind, since the model's fields are read right away.
    const TAVPetModel* model = CGameData::instance()->getPetModel(kind);
    auto* pet = engine::autoreleased(new TAVPet);
    pet->m_id = kind;
    pet->m_modelId = kind;
    pet->m_name = model->name;
    pet->m_level = level;
    pet->m_quality = model->quality;
    pet->m_race = model->race;
    pet->m_rLevel = model->rLevel;
    pet->m_spriteID = model->icon;
    // Spreads kinds from 0 up over the jobs 1 to 4: kind 6 gives 1 + 2 = 3.
    pet->m_job = static_cast<int8_t>(1 + kind % 4);
    const std::pair<int32_t, int32_t> values[] = {
        {TAVAttrID::AtkType, model->atkType},
        {TAVAttrID::BaseHpMax, 70},
        {TAVAttrID::BaseSpeed, 16},
        {TAVAttrID::BaseAtkMelee, 14},
        {TAVAttrID::BaseAtkMagic, 14},
        {TAVAttrID::BaseDefMelee, 7},
        {TAVAttrID::BaseDefMagic, 6},
        {TAVAttrID::BaseHitRate, 9200},
        {TAVAttrID::BaseDodge, 300},
        {TAVAttrID::BaseCritical, 300},
        {TAVAttrID::BaseResilience, 100},
        {TAVAttrID::Hp, 100},
        {TAVAttrID::Exp, 2600},
        {TAVAttrID::ExpMax, 4600},
        {TAVAttrID::Talent, model->talent},
    };
    for (const auto& [attribute, value] : values) pet->set(attribute, value);
    for (const auto& ids : {model->getModelActiveSkillIDList(), model->getModelPassiveSkillIDList()}) {
        for (const int32_t id : ids) {
            // A skill that needs level 10 is left out at level 9 and learned at 10.
            if (id == 0 || model->getSkillReqLevel(id) > level) continue;
            pet->addSkill(learnedSkill(id));
        }
    }
    return pet;
}
