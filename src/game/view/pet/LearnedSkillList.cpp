/*
 * Fills a fixed set of icons with a creature's learned skills of one kind, and shows details of
 * the one in the selected place. showSkills rebuilds the filtered list that selected and
 * refreshSelectedSkill read. The selection is a place and not a skill, so after another showSkills
 * the same place can stand for a different skill.
 */
#include "game/view/pet/LearnedSkillList.h"

#include "game/view/pet/PanelPetSkillIcon.h"

void LearnedSkillList::onLoadCompleted() {
    const auto addIcon = [](engine::Layer* place) {
        PanelPetSkillIcon* icon = PanelPetSkillIcon::createView();
        if (place) place->addChild(icon);
        return icon;
    };
    for (size_t i = 0; i < PLACES; i++) m_icons[i] = addIcon(m_places[i]);
    m_selectedIcon = addIcon(m_skillIcon);
}

void LearnedSkillList::showSkills(const TAVModel& creature, int kind) {
    m_skills.clear();
    for (const auto& [id, learned] : creature.getSkillHash()) {
        const TAVSkill* row = learned->getSkill();
        if (row && row->type == kind) m_skills.push_back(learned);
    }
    for (size_t i = 0; i < PLACES; i++) {
        if (!m_icons[i]) continue;
        // Places past the end of the list get null, so that no skill from an earlier, longer list
        // stays in them.
        m_icons[i]->setSkill(i < m_skills.size() ? m_skills[i]->getSkill() : nullptr);
        m_icons[i]->refreshView();
    }
    refreshSelectedSkill();
}

void LearnedSkillList::refreshSelectedSkill() {
    if (m_skills.empty()) return setShown(m_infoLayer, false);
    const TAVModelSkill* learned = selected();
    // With 3 skills and m_selectedPlace at 7, this returns and the details stay as they were.
    if (!learned) return;
    setShown(m_infoLayer, true);
    TAVSkill* skill = learned->getSkill();
    if (m_selectedIcon) {
        m_selectedIcon->setSkill(skill);
        m_selectedIcon->refreshView();
    }
    setText(m_skillName, skill->name);
    setText(m_skillInfo, skill->name);
    setText(m_skillLevel, engine::formatted("LV%d", learned->m_skillLevel));
}

TAVModelSkill* LearnedSkillList::selected() const {
    return m_selectedPlace < m_skills.size() ? m_skills[m_selectedPlace].get() : nullptr;
}

void LearnedSkillList::onIconPressed(int index) {
    m_selectedPlace = static_cast<size_t>(index);
    refreshSelectedSkill();
}
