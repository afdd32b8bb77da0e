/*
 * Shows one skill of a pet with the price of its next level, and lets the player raise it or close
 * the view. The base class draws the skill first; then the cost lines are adapted to pets, and the
 * icon is locked with the required level when the pet hasn't learned the skill.
 */
#include "game/view/pet/PanelpetSkillDetail.h"

#include "game/data/pet/TAVPetModel.h"
#include "game/view/pet/PanelNewPetSkill.h"
#include "game/view/pet/PetSkills.h"
#include "game/view/widget/Touches.h"

void PanelpetSkillDetail::refreshViewBySkill(TAVSkill* skill, TAVPet* pet) {
    if (pet) m_pet = pet;
    showSkill(skill);
    if (!skill) return;
    showCosts();
    if (m_pet && !m_pet->getModelSkill(skill->id))
        lockIcon(m_pet->getPetModel()->getSkillReqLevel(skill->id));
}

/// The next level needs books, but no silver.
void PanelpetSkillDetail::showCosts() {
    setShown(m_needMoneyLabel, false);
    setShown(m_needMoneyValue, false);
    setShown(m_moneyImage, false);
    setText(m_needLevelLabel, "升级需求:");
    setText(m_needLevelValue,
            m_next ? "需要" + PetSkills::countOfBooks(m_next->reqItemID, getTAVSkill()->reqItemCount) : "");
}

void PanelpetSkillDetail::onLoadCompleted() {
    if (m_studyButton) m_studyButton->setTitle("升级");
    setShown(m_closeButton, true);
}

bool PanelpetSkillDetail::onTouchBegan(engine::Touch* touch) {
    return Touches::isTouchInside(touch, this);
}

void PanelpetSkillDetail::onStudyPressed() {
    if (m_studyGuard.takePress()) PetSkills::raise(m_pet, getTAVSkill());
}

void PanelpetSkillDetail::onClosePressed() {
    // This view sits in a layer of the page, so the page is two steps up. It has to be found and
    // told before the removal, because afterwards parent() no longer leads there.
    engine::Node* place = parent();
    if (auto* page = place ? dynamic_cast<PanelNewPetSkill*>(place->parent()) : nullptr) page->detailCloses();
    removeFromParent();
}
