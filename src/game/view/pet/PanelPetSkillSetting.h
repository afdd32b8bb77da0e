#pragma once

#include "game/view/LayoutView.h"

/// Five places for skills of a pet. Nothing fills them yet.
class PanelPetSkillSetting : public LayoutView<PanelPetSkillSetting> {
public:
    static constexpr const char* LAYOUT = "petSkillSetting";
    static const LayoutBindings<PanelPetSkillSetting> s_bindings;

private:
    void onSkillPressed(int /*place*/) {}

    std::array<engine::Weak<engine::Sprite>, 5> m_icons;
    std::array<engine::Weak<engine::Label>, 5> m_names;
};
