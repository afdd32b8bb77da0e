/*
 * Turns the skill ids of a pet into skills, shows them as icons, and starts the request for a
 * higher level. The result of inOrder goes into show, where the index of a skill is also the
 * number of its place. For that reason an empty place stays in the list as null instead of being
 * dropped.
 */
#include "game/view/pet/PetSkills.h"

#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/battle/TAVSkill.h"
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/pet/TAVPet.h"
#include "game/data/pet/TAVPetModel.h"
#include "game/data/tables/CGameData.h"
#include "game/view/item/SkillPlaces.h"
#include "game/view/widget/Toasts.h"
#include "platform/engine/base/Log.h"

std::vector<TAVSkill*> PetSkills::inOrder(const TAVPet& pet, const std::vector<int32_t>& ids,
                                          const std::vector<int32_t>& automatic) {
    constexpr int kFirstLevel = 1;
    std::vector<TAVSkill*> skills;
    for (const int32_t id : ids) {
        TAVSkill* learned = pet.getSkill(id);
        // An id that the tables don't know either gives null here, which keeps the place.
        skills.push_back(learned ? learned : CGameData::instance()->getSkill(id, kFirstLevel));
    }
    SkillPlaces::putFirst(automatic, skills);
    return skills;
}

void PetSkills::show(const std::vector<TAVSkill*>& skills, const TAVPet& pet, SkillPlaces& places,
                     SkillIconPressedListener* listener) {
    places.settle();
    for (size_t i = 0; i < skills.size(); i++) {
        PanelSkillIcon* icon = PanelSkillIcon::createView();
        if (!icon) return;
        icon->listener = listener;
        icon->setSkillIconView(skills[i]);
        // An empty place has no id to look up, so it gets no lock.
        if (skills[i] && !pet.getModelSkill(skills[i]->id))
            icon->setLockedState(static_cast<short>(pet.getPetModel()->getSkillReqLevel(skills[i]->id)));
        places.show(i, icon);
    }
}

std::string PetSkills::countOfBooks(int32_t itemID, int needed) {
    return engine::formatted("%s%d/%d本", CGameData::instance()->getItem(itemID)->name.c_str(),
                             TAVBag::instance()->getItemCountFromBag(itemID), needed);
}

void PetSkills::raise(const TAVPet* pet, const TAVSkill* skill) {
    if (!skill) return Toasts::showToastText("没有获得该技能！");
    // The highest level is the last one in the tables: a skill at level 5 can rise only if there
    // is an entry for level 6.
    if (!CGameData::instance()->getSkill(skill->id, skill->level + 1))
        return Toasts::showToastText("已达到可学习的最大等级！");
    if (!pet) return;
    auto* action = new TAVAction(TAVActionType::LearnPetSkill, pet->m_id);
    // TAVPetScene passes parameters 0 and 1 of this action on as the pet and the skill, so the
    // skill's id must be in slot 1.
    action->intParams[1] = skill->id;
    TAVActionManager::instance()->addAction(action);
}
