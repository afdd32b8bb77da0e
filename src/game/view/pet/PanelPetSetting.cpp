/*
 * Connects a pet with the panel for its automatic skills, and opens a popup to choose the active
 * skill. The panel is created in `onLoadCompleted`, and `setPet` and `refreshView` pass their work
 * on to it. Both the panel and the popup get this view as the one to refresh after a change.
 */
#include "game/view/pet/PanelPetSetting.h"

#include "game/view/pet/PanelAutoSkill.h"
#include "game/view/pet/TAVSetSkillSelectPopupView.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

const LayoutBindings<PanelPetSetting> PanelPetSetting::s_bindings = {
    member("activeSkillIcon", &PanelPetSetting::m_activeSkillIcon),
    member("activeSkillName", &PanelPetSetting::m_activeSkillName),
    member("autoSkillLayer", &PanelPetSetting::m_autoSkillLayer),
    handler("onActiveSkillPressed", &PanelPetSetting::onActiveSkillPressed),
};

void PanelPetSetting::setPet(TAVPet* pet) {
    m_pet = pet;
    // The panel exists only after loading, so load this view before setting the pet. Both then
    // work on the same pet object.
    if (m_autoSkills) m_autoSkills->setModel(pet);
}

void PanelPetSetting::refreshView() {
    if (m_autoSkills) m_autoSkills->refreshView();
}

void PanelPetSetting::onLoadCompleted() {
    m_autoSkills = PanelAutoSkill::createView();
    if (!m_autoSkills || !m_autoSkillLayer) return;
    m_autoSkills->setNeedRefreshView(this);
    m_autoSkillLayer->addChild(m_autoSkills);
}

void PanelPetSetting::onActiveSkillPressed() {
    constexpr int32_t kNoSlot = 0;
    if (!m_pet) return;
    TAVSetSkillSelectPopupView* choice = TAVSetSkillSelectPopupView::create();
    // The popup serves several kinds of skill. The active skill isn't one of a numbered row, so
    // the slot is just 0.
    choice->setData(m_pet, PanelSetSkillSelect::ActiveSkill, kNoSlot);
    choice->setNeedRefreshView(this);
    // Added to the running scene and not to this view, so the popup doesn't disappear together
    // with it.
    engine::Director::instance()->runningScene()->addChild(choice);
}
