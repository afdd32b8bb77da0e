/*
 * Draws one skill and reports taps on it to the list that owns it. The list has the last word on
 * what is selected: a tap changes the flag here, the list stores it, and its refresh writes the
 * flags back to the cells.
 */
#include "game/view/pet/PanelPetSelectSkill.h"

#include "game/data/style/CRes.h"
#include "game/view/pet/PanelPetSelectSkillList.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelPetSelectSkill> PanelPetSelectSkill::s_bindings = {
    member("selectedImg", &PanelPetSelectSkill::m_selectedImage),
    member("skillIcon", &PanelPetSelectSkill::m_icon),
    member("skillName", &PanelPetSelectSkill::m_name),
    handler("onSkillPressed", &PanelPetSelectSkill::onSkillPressed),
};

void PanelPetSelectSkill::setOwner(PanelPetSelectSkillList* owner, int32_t index) {
    m_owner = owner;
    m_index = index;
}

void PanelPetSelectSkill::refreshView() {
    // Without a skill the mark, icon and name are hidden, so an unused place looks empty even if
    // its flag is set.
    setShown(m_selectedImage, m_skill && m_isSelected);
    setShown(m_icon, m_skill);
    setShown(m_name, m_skill);
    if (!m_skill) return;
    if (m_icon) m_icon->setTexture(CRes::getSkillIconTexture(m_skill->icon));
    setText(m_name, m_skill->name);
}

void PanelPetSelectSkill::onSkillPressed() {
    engine::log("onSkillPressed skill = %s", m_skill ? m_skill->toString().c_str() : "NULL");
    if (!m_skill || !m_owner) return;
    m_isSelected = !m_isSelected;
    m_owner->setSelectedIndex(m_index, m_isSelected);
    // Refreshes the whole list and not just this cell, because selecting a third skill also ends
    // the selection of another one.
    m_owner->refreshView();
}
