#pragma once

#include "game/data/social/TAVMember.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

class QVIcon;
class QVSpriteImageView;

/// A row of the list of the own team's members.
class PanelCellTeamMember : public LayoutView<PanelCellTeamMember> {
public:
    static constexpr const char* LAYOUT = "cellTeamMember";
    static constexpr engine::Size ROW_SIZE{390, 70};
    static const LayoutBindings<PanelCellTeamMember> s_bindings;

    void setMember(TAVMember* member);  ///< Without a portrait when he isn't on this map.
    void setName(const char* name);
    void setTeamInfo(bool isLeader);
    void setIcon(const QVIcon& icon);  ///< The portrait, which the record doesn't have.
    /// Whether the member follows the leader. The text stays empty for the leader himself.
    void setFollowInfo(bool isLeader, bool follows);

    void onLoadCompleted() override;

private:
    engine::Weak<engine::Layer> m_layerSpriteIcon;
    engine::Weak<engine::Label> m_playerName;
    engine::Weak<engine::Label> m_follow;
    engine::Weak<engine::Sprite> m_teamMark;
    engine::Weak<QVSpriteImageView> m_spriteView;
};

class PanelCellTeamMemberData : public ViewCellData<PanelCellTeamMember> {
public:
    explicit PanelCellTeamMemberData(TAVMember* member) : m_member(member) {}

    TAVMember* getMember() const { return m_member; }

private:
    void fill(PanelCellTeamMember* view) override { view->setMember(m_member); }

    engine::Ref<TAVMember> m_member;
};

class PanelCellTeamMemberTable : public ListLayer<PanelCellTeamMemberData> {
public:
    ~PanelCellTeamMemberTable() override { engine::log("~PanelCellTeamMemberTable !!!"); }
    void updateMemberList(const std::vector<TAVMember*>& members) {
        showRecords(members, NullRecord::EndsTheList);
    }
};
