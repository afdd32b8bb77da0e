#pragma once

#include <array>

#include "game/view/LayoutView.h"

namespace engine {
class Button;
}
class TAVMember;
class TAVTeam;

/// A row of the teams on the map: the leader, and smaller who follows him.
class PanelCellTeam : public LayoutView<PanelCellTeam> {
public:
    static constexpr const char* LAYOUT = "cellTeam";
    static constexpr engine::Size ROW_SIZE{390, 112};
    static const LayoutBindings<PanelCellTeam> s_bindings;

    void setTeam(const TAVTeam& team);
    void setHighlighted(bool isHighlighted);

private:
    void setMemberView(const TAVMember& member, size_t index);  ///< Of the followers, from 0.

    engine::Weak<engine::Button> m_button;
    engine::Weak<engine::Label> m_name;
    engine::Weak<engine::Layer> m_leader;
    engine::Weak<engine::Layer> m_playerOne;
    engine::Weak<engine::Layer> m_playerTwo;
    engine::Weak<engine::Layer> m_playerThree;
    engine::Weak<engine::Layer> m_playerFour;
};
