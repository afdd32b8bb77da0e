/*
 * Shows skills in four fixed places and remembers which ones are selected. `onLoadCompleted`
 * creates the cells, `setSkillMap` stores the skills, and `refreshView` hands skills and flags to
 * the cells. Taps come back through `setSelectedIndex`.
 */
#include "game/view/pet/PanelPetSelectSkillList.h"

#include <algorithm>

#include "game/view/pet/PanelPetSelectSkill.h"

const LayoutBindings<PanelPetSelectSkillList> PanelPetSelectSkillList::s_bindings = {
    members("petSkill%d", 1, &PanelPetSelectSkillList::m_places),
};

void PanelPetSelectSkillList::refreshView() {
    size_t place = 0;
    for (const auto& [key, skill] : m_skills) {
        // Null skills take up no place, and skills beyond the last cell are not shown.
        if (!skill || place == m_cells.size()) continue;
        PanelPetSelectSkill* cell = m_cells[place++];
        if (!cell) continue;
        cell->setSkill(skill);
        cell->setSelected(isSelected(key));
        cell->refreshView();
    }
}

int32_t PanelPetSelectSkillList::getIndex(const TAVSkill* skill) const {
    constexpr int32_t kNowhere = -1;
    const auto found = std::ranges::find_if(m_skills, [skill](const auto& entry) {
        // Compares keys and not pointers, so a different object for the same skill is found too. A
        // null `skill` matches nothing and gives -1.
        return skill && entry.second && entry.second->getKey() == skill->getKey();
    });
    return found == m_skills.end() ? kNowhere : found->first;
}

bool PanelPetSelectSkillList::isSelected(int32_t key) const {
    return std::ranges::count(m_selected, key) > 0;
}

int32_t PanelPetSelectSkillList::getSelectSkill(size_t index) const {
    return index < m_selected.size() ? m_selected[index] : 0;
}

void PanelPetSelectSkillList::setSelectedIndex(int32_t key, bool isOn) {
    constexpr size_t kMost = 2;
    if (key < 0 || key >= static_cast<int32_t>(m_skills.size())) return;
    // Removing the key first prevents duplicates, and makes a key that is selected again the
    // newest.
    std::erase(m_selected, key);
    if (!isOn) return;
    // Makes room by dropping the oldest key. With four skills and 0 and 2 selected, choosing 3
    // drops 0 and leaves 2 and 3.
    if (m_selected.size() == std::min(m_skills.size(), kMost)) m_selected.pop_front();
    m_selected.push_back(key);
}

void PanelPetSelectSkillList::onLoadCompleted() {
    for (size_t i = 0; i < m_places.size(); i++) {
        PanelPetSelectSkill* cell = PanelPetSelectSkill::createView();
        // The entry in `m_cells` stays null then, and `refreshView` checks for that.
        if (!cell || !m_places[i]) continue;
        cell->setOwner(this, static_cast<int32_t>(i));
        cell->refreshView();
        m_places[i]->addChild(cell);
        m_cells[i] = cell;
    }
}
