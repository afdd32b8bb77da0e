#pragma once

#include <deque>
#include <map>

#include "game/data/battle/TAVSkill.h"
#include "game/view/LayoutView.h"

class PanelPetSelectSkill;

/// Up to four skills, of which the player selects up to two. A third one takes the place of the first.
class PanelPetSelectSkillList : public LayoutView<PanelPetSelectSkillList> {
public:
    using SkillMap = std::map<int32_t, engine::Ref<TAVSkill>>;

    static constexpr const char* LAYOUT = "petSelectSkillList";
    static const LayoutBindings<PanelPetSelectSkillList> s_bindings;

    void setSkillMap(const SkillMap& skills) { m_skills = skills; }  ///< By their places, from 0 on.
    void refreshView();

    int32_t getIndex(const TAVSkill* skill) const;  ///< Its key; -1 when it isn't there at this level.
    bool isSelected(int32_t key) const;
    int32_t getSelectSkill(size_t index) const;  ///< The key selected first, second; else 0.
    void setSelectedIndex(int32_t key, bool isOn);

    void onLoadCompleted() override;

private:
    std::array<engine::Weak<engine::Layer>, 4> m_places;
    std::array<engine::Weak<PanelPetSelectSkill>, 4> m_cells;
    SkillMap m_skills;
    std::deque<int32_t> m_selected;  // keys, the oldest first
};
