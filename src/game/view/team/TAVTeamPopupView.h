#pragma once

#include "game/view/popup/TAVBasePopupView.h"

class PanelTeam;

/// The own team, and what its members can do.
class TAVTeamPopupView : public TAVBasePopupView {
public:
    static constexpr int TAG = 10001;

    static TAVTeamPopupView* create();
    TAVTeamPopupView();

    void refreshUI();  ///< After a change of the team.

private:
    engine::Weak<PanelTeam> m_team;
};
