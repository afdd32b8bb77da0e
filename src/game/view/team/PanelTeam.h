#pragma once

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/LayoutView.h"
#include "game/view/popup/MenuPopupListener.h"

namespace engine {
class Button;
}
class PanelCellTeamMemberTable;

/// The own team: a touch on a member opens the menu about him. Below are the ways out of the team, of which
/// only its leader can dissolve it.
class PanelTeam : public LayoutView<PanelTeam>, public QVCellDataGroupListener, public MenuPopupListener {
public:
    static constexpr const char* LAYOUT = "team";
    static const LayoutBindings<PanelTeam> s_bindings;

    void refreshUI();  ///< After a change of the team.

    void onLoadCompleted() override;
    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;
    void onMenuSelected(MenuPopupView* menu, const std::string& text) override;

private:
    void initTeamMemberList();
    void refreshMembers();
    void refreshButton();

    void onLeavePressed();
    void onDismissPressed();
    void sendTeamAction(int type);  ///< With the own team's id.
    void removePopup();

    engine::Weak<engine::Button> m_dismiss;
    engine::Weak<engine::Button> m_cannotDismiss;
    engine::Weak<engine::Layer> m_teamListLayer;
    engine::Weak<PanelCellTeamMemberTable> m_members;
};
