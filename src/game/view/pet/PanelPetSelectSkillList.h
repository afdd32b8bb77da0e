#pragma once

#include <deque>
#include <map>

#include "game/data/battle/TAVSkill.h"
#include "game/view/LayoutView.h"

class PanelPetSelectSkill;

/// Up to four skills, of which the player selects up to two. When he selects a third one, the oldest
/// selection ends.
class PanelPetSelectSkillList : public LayoutView<PanelPetSelectSkillList> {
public:
    using SkillMap = std::map<int32_t, engine::Ref<TAVSkill>>;

    static constexpr const char* LAYOUT = "petSelectSkillList";
    static const LayoutBindings<PanelPetSelectSkillList> s_bindings;

    /// The key is the skill's place, from 0.
    void setSkillMap(const SkillMap& skills) { m_skills = skills; }
    void refreshView();

    /// The key of this skill; -1 when the list doesn't have it at this level.
    int32_t getIndex(const TAVSkill* skill) const;
    bool isSelected(int32_t key) const;
    /// The key that was selected first (`index` 0) or second (`index` 1). Also 0 when there is none.
    int32_t getSelectSkill(size_t index) const;
    void setSelectedIndex(int32_t key, bool isOn);

    void onLoadCompleted() override;

private:
    std::array<engine::Weak<engine::Layer>, 4> m_places;
    std::array<engine::Weak<PanelPetSelectSkill>, 4> m_cells;
    SkillMap m_skills;
    std::deque<int32_t> m_selected;  // keys, the oldest first
};
