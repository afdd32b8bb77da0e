/*
 * Shows one pet on two tabs, and keeps a reference to it so that the popup can be filled again.
 * setData stores the pet and runs refreshContent, which onPetsChanged also runs later.
 */
#include "game/view/pet/PetPopupView.h"

#include "game/view/pet/PanelPetAttrBase.h"
#include "game/view/pet/PanelPetSkillList.h"
#include "game/view/widget/TAVTabViewContainer.h"

PetPopupView* PetPopupView::create() {
    return engine::createWithInit<PetPopupView>();
}

PetPopupView::PetPopupView()
    : TAVBasePopupView(PopupType::Large, HAS_TAB, HAS_MONEY_BAR),
      m_attributes(PanelPetAttrBase::createView()),
      m_skills(PanelPetSkillList::createView()) {
    setTag(TAG);
    getFrame()->getTabContainer()->addTabPage("属性 ", m_attributes);
    getFrame()->getTabContainer()->addTabPage("技能 ", m_skills);
}

void PetPopupView::setData(TAVPet* pet) {
    m_pet = pet;
    refreshContent();
}

void PetPopupView::refreshContent() {
    // The popup can hear of changed pets before setData has given it one.
    if (!m_pet) return;
    setTitle(m_pet->m_name);
    if (m_attributes) m_attributes->setData(m_pet);
    if (!m_skills) return;
    m_skills->setPet(m_pet);
    m_skills->selectFirst();
    m_skills->refreshView();
}
