#pragma once

#include <cstdint>

#include "game/view/LayoutView.h"

class TAVMember;

/// The head of a team mate, below the player's own. A press opens the member's card.
class PanelTeamHeadIcon : public LayoutView<PanelTeamHeadIcon> {
public:
    static constexpr const char* LAYOUT = "teamHeadIcon";
    static const LayoutBindings<PanelTeamHeadIcon> s_bindings;

    void setMember(const TAVMember& member);

    void onLoadCompleted() override;

private:
    void onSelectPressed();

    engine::Weak<engine::Sprite> m_leaderMark;
    engine::Weak<engine::Sprite> m_face;
    engine::Weak<engine::Label> m_level;
    int32_t m_playerID = 0;  // nobody
};
