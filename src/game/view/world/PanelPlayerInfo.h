#pragma once

#include <cstdint>
#include <initializer_list>

#include "game/view/LayoutView.h"
#include "game/view/popup/PanelConfirmListener.h"

namespace engine {
class Button;
class ScrollView;
}  // namespace engine
class TAVPlayerInfo;

/// The card of another player: he and his pets, and what can be done about him. The running scene does it;
/// the card closes.
class PanelPlayerInfo : public LayoutView<PanelPlayerInfo>, public PanelConfirmListener {
public:
    static constexpr const char* LAYOUT = "playerInfo";
    static const LayoutBindings<PanelPlayerInfo> s_bindings;

    /// Who looks at whom, which decides the buttons.
    enum VIEW_TYPE {
        Stranger = 0,
        GuildMate = 1,
        MemberForMaster = 2,
        DeputyForMaster = 3,
        MemberForDeputy = 4,
        TeamMate = 5,
    };

    void refreshViewByData(const TAVPlayerInfo* info);
    void refreshViewWithType(int viewType);

    static int32_t getTargetID();  ///< Whose card it is: whom the running scene has asked for. -1: nobody.
    static int32_t getTeamID();    ///< The own one; -1 without a player.

    void confrimOkPressed(PanelConfirm* dialog) override;
    void confrimCancelPressed(PanelConfirm* /*dialog*/) override {}

private:
    using ButtonField = engine::Weak<engine::Button> PanelPlayerInfo::*;

    void place(std::initializer_list<ButtonField> buttons, size_t slot = 0);  ///< Shows them, from there on.
    void placeForStranger();
    void placeForTeamMate();

    void onAddFriendPressed();
    void onPKPressed();
    void onInvitePressed();
    void onApplyTeamPressed();
    void onTransferLeaderPressed();
    void onKickTeamPressed();
    void onLeaveTeamPressed();
    void onDismissTeamPressed();
    void onPromotePressed();
    void onDemotePressed();
    void onKickPressed();
    void onTransferMasterPressed();
    void askFor(int action, int32_t id = 0);  ///< And closes.
    void close();

    engine::Weak<engine::ScrollView> m_scrollView;
    engine::Weak<engine::Button> m_addFriend;
    engine::Weak<engine::Button> m_promote;
    engine::Weak<engine::Button> m_demote;
    engine::Weak<engine::Button> m_kick;
    engine::Weak<engine::Button> m_pk;
    engine::Weak<engine::Button> m_invite;
    engine::Weak<engine::Button> m_applyTeam;
    engine::Weak<engine::Button> m_transferLeader;
    engine::Weak<engine::Button> m_kickTeam;
    engine::Weak<engine::Button> m_leaveTeam;
    engine::Weak<engine::Button> m_dismissTeam;
    engine::Weak<engine::Button> m_transferMaster;
};
