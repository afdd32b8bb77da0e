#pragma once

#include "game/view/LayoutView.h"

namespace engine {
class Button;
}
class TAVGuildMember;

enum class MemberListType {
    Members = 0,
    Applicants = 1,  ///< Who wants to join.
};

/// Somebody of the own guild, or who wants to be.
class PanelCellGuildMember : public LayoutView<PanelCellGuildMember> {
public:
    static constexpr const char* LAYOUT = "cellGuildMember";
    static constexpr engine::Size ROW_SIZE{480, 76};
    static const LayoutBindings<PanelCellGuildMember> s_bindings;

    void setGuild(TAVGuildMember* member, MemberListType type);

private:
    void showMember();
    void showApplicant();

    void onAcceptPressed();
    void onRefusePressed();
    void onLookPressed();

    engine::Weak<engine::Button> m_accept;
    engine::Weak<engine::Button> m_check;
    engine::Weak<engine::Button> m_refuse;
    engine::Weak<engine::Label> m_level;
    engine::Weak<engine::Label> m_name;
    engine::Weak<engine::Label> m_applyInfo;
    engine::Weak<engine::Label> m_title;
    engine::Ref<TAVGuildMember> m_member;
};
