#pragma once

#include "game/data/guild/TAVGuildMember.h"
#include "game/view/guild/PanelCellGuildMember.h"
#include "game/view/list/ViewCellData.h"

/// A member of the own guild in a list, or an applicant.
class PanelCellGuildMemberData : public ViewCellData<PanelCellGuildMember> {
public:
    PanelCellGuildMemberData(TAVGuildMember* member, MemberListType type) : m_member(member), m_type(type) {}

private:
    void fill(PanelCellGuildMember* view) override { view->setGuild(m_member, m_type); }

    engine::Ref<TAVGuildMember> m_member;
    MemberListType m_type;
};
