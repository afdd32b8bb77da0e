#pragma once

#include "game/data/social/TAVMember.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

class QVIcon;
class QVSpriteImageView;

/// A row of the own team.
class PanelCellTeamMember : public LayoutView<PanelCellTeamMember> {
public:
    static constexpr const char* LAYOUT = "cellTeamMember";
    static constexpr engine::Size ROW_SIZE{390, 70};
    static const LayoutBindings<PanelCellTeamMember> s_bindings;

    void setMember(TAVMember* member);  ///< Name, team mark, and the looks of who is on this map.
    void setName(const char* name);
    void setTeamInfo(bool isLeader);
    void setIcon(const QVIcon& icon);  ///< What the member looks like, which the record doesn't say.
    /// Whether the member follows the leader. Of the leader himself nothing shows.
    void setFollowInfo(bool isLeader, bool follows);

    void onLoadCompleted() override;

private:
    engine::Weak<engine::Layer> m_layerSpriteIcon;
    engine::Weak<engine::Label> m_playerName;
    engine::Weak<engine::Label> m_follow;
    engine::Weak<engine::Sprite> m_teamMark;
    engine::Weak<QVSpriteImageView> m_spriteView;
};

/// A member in the list of the own team.
class PanelCellTeamMemberData : public ViewCellData<PanelCellTeamMember> {
public:
    explicit PanelCellTeamMemberData(TAVMember* member) : m_member(member) {}

    TAVMember* getMember() const { return m_member; }

private:
    void fill(PanelCellTeamMember* view) override { view->setMember(m_member); }

    engine::Ref<TAVMember> m_member;
};

/// The own team.
class PanelCellTeamMemberTable : public ListLayer<PanelCellTeamMemberData> {
public:
    ~PanelCellTeamMemberTable() override { engine::log("~PanelCellTeamMemberTable !!!"); }
    void updateMemberList(const std::vector<TAVMember*>& members) {
        showRecords(members, NullRecord::EndsTheList);
    }
};
