/*
 * Defines the rows and the table that the member list and the applicant list share. The type given
 * to the table goes with the records into the cell data, which passes it to the row together with
 * the player. That way a row knows which of its two looks to take.
 */
#pragma once

#include "game/data/guild/TAVGuildMember.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

// Chooses the nodes that a row shows, and with them the buttons it offers.
enum class MemberListType {
    Members = 0,
    Applicants = 1,  ///< Players who want to join.
};

/// A row of the list of the own guild's members, or of its applicants.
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
    // Set by setGuild, which must run before a button is pressed, since the handlers read the
    // player from here.
    engine::Ref<TAVGuildMember> m_member;
};

class PanelCellGuildMemberData : public ViewCellData<PanelCellGuildMember> {
public:
    PanelCellGuildMemberData(TAVGuildMember* member, MemberListType type) : m_member(member), m_type(type) {}

private:
    void fill(PanelCellGuildMember* view) override { view->setGuild(m_member, m_type); }

    engine::Ref<TAVGuildMember> m_member;
    // Kept for each row, because fill gets nothing but the view.
    MemberListType m_type;
};

class PanelCellGuildMemberTable : public ListLayer<PanelCellGuildMemberData> {
public:
    void updateCellGuildList(const std::vector<engine::Ref<TAVGuildMember>>& members, MemberListType type) {
        // Null records are left out, so setGuild gets a player it can read.
        showRecords(members, NullRecord::IsLeftOut, type);
    }
};
