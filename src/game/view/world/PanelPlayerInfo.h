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

/// The card of another player. It shows him and his pets, with buttons for teams, friends, fights and guilds.
/// Each button posts an action for the running scene, and closes the card.
class PanelPlayerInfo : public LayoutView<PanelPlayerInfo>, public PanelConfirmListener {
public:
    static constexpr const char* LAYOUT = "playerInfo";
    static const LayoutBindings<PanelPlayerInfo> s_bindings;

    /// The relation between the two players, which decides the buttons. MemberForMaster means that the master
    /// of the guild looks at a member.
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

    static int32_t getTargetID();  ///< Whom the map's scene has selected; -1 in other scenes.
    static int32_t getTeamID();    ///< The team of the own player; -1 without a player.

    void onLoadCompleted() override;
    void confrimOkPressed(PanelConfirm* dialog) override;
    void confrimCancelPressed(PanelConfirm* /*dialog*/) override {}

private:
    using ButtonField = engine::Weak<engine::Button> PanelPlayerInfo::*;

    /// Shows these buttons, from this slot on.
    void place(std::initializer_list<ButtonField> buttons, size_t slot = 0);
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
    void askFor(int action, int32_t id = 0);  ///< Posts the action, and closes the card.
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
