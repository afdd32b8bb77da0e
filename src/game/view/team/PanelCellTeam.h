/*
 * Holds the row view for a team, the data behind it and the list type that joins them. The data
 * object keeps a reference to the TAVTeam and passes the team to setTeam when its row is filled.
 * The view itself stores no team, so whoever needs the team of a row asks the data object.
 */
#pragma once

#include "game/data/social/TAVTeam.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

/// A row of the list of teams on this map. It shows the leader large, and his followers small.
class PanelCellTeam : public LayoutView<PanelCellTeam> {
public:
    static constexpr const char* LAYOUT = "cellTeam";
    static constexpr engine::Size ROW_SIZE{390, 112};
    static const LayoutBindings<PanelCellTeam> s_bindings;

    void setTeam(const TAVTeam& team);
    void setHighlighted(bool isHighlighted);

private:
    void setMemberView(const TAVMember& member, size_t index);  ///< `index` counts the followers, from 0.

    engine::Weak<engine::Button> m_button;
    engine::Weak<engine::Label> m_name;
    engine::Weak<engine::Layer> m_leader;
    engine::Weak<engine::Layer> m_playerOne;
    engine::Weak<engine::Layer> m_playerTwo;
    engine::Weak<engine::Layer> m_playerThree;
    engine::Weak<engine::Layer> m_playerFour;
};

class PanelCellTeamData : public ViewCellData<PanelCellTeam> {
public:
    // The team must not be null, as getID, toString and fill use it unchecked.
    explicit PanelCellTeamData(TAVTeam* team) : m_team(team) {}

    TAVTeam* getTeam() const { return m_team; }
    int32_t getID() const { return m_team->id; }

    std::string toString() const override { return m_team->toString(); }

private:
    // Reads the team at the time of filling, so a row filled later shows the members of that
    // moment.
    void fill(PanelCellTeam* view) override { view->setTeam(*m_team); }

    // A counted reference, so the team lives at least as long as its row.
    engine::Ref<TAVTeam> m_team;
};

class PanelCellTeamTable : public ListLayer<PanelCellTeamData> {};
