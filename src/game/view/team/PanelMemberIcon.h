#pragma once

#include "game/view/LayoutView.h"

/// The face of somebody in a team, with his level.
class PanelMemberIcon : public LayoutView<PanelMemberIcon> {
public:
    static constexpr const char* LAYOUT = "memberIcon";
    static const LayoutBindings<PanelMemberIcon> s_bindings;

    void setIconAndLevel(int job, int sex, int level);

    void onLoadCompleted() override;

private:
    engine::Weak<engine::Label> m_level;
    engine::Weak<engine::Sprite> m_face;
};
