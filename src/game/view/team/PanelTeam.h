#pragma once

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/LayoutView.h"
#include "game/view/popup/MenuPopupListener.h"

namespace engine {
class Button;
}
class PanelCellTeamMemberTable;

/// The player's own team. A touch on a member opens a menu about him. Below the list are buttons to leave the
/// team and to dissolve it. Only the leader can dissolve it.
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
