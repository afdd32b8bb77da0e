/*
 * Draws a team as a row of faces. setTeam puts the leader at full scale into his own place and
 * names the row after him. The other members go through setMemberView into four smaller places, in
 * the order of the member list.
 */
#include "game/view/team/PanelCellTeam.h"

#include <array>

#include "game/data/social/TAVTeam.h"
#include "game/view/team/PanelMemberIcon.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelCellTeam> PanelCellTeam::s_bindings = {
    member("button", &PanelCellTeam::m_button),           member("leaderLayer", &PanelCellTeam::m_leader),
    member("playerOne", &PanelCellTeam::m_playerOne),     member("playerTwo", &PanelCellTeam::m_playerTwo),
    member("playerThree", &PanelCellTeam::m_playerThree), member("playerFour", &PanelCellTeam::m_playerFour),
    member("playerlNameLabel", &PanelCellTeam::m_name),
};

namespace {

void addFace(engine::Layer* place, const TAVMember& member, float scale) {
    // A missing place in the layout, or a face that can't be created, leaves a gap and doesn't
    // stop the rest of the row.
    PanelMemberIcon* face = place ? PanelMemberIcon::createView() : nullptr;
    if (!face) return;
    face->setIconAndLevel(member.job, member.sex, member.level);
    face->setAnchor({});
    face->setScale(scale);
    place->addChild(face);
}

}  // namespace

void PanelCellTeam::setTeam(const TAVTeam& team) {
    // A team without a leader still shows its followers.
    if (const TAVMember* leader = team.getLeader()) {
        addFace(m_leader, *leader, 1);
        setText(m_name, leader->name + "的队伍");
    }
    // Counts only followers, so the leader's position in the list leaves no gap. With members A,
    // leader, B, A gets index 0 (m_playerOne) and B gets 1 (m_playerTwo).
    size_t followers = 0;
    for (const TAVMember* member : team.members)
        if (!member->isLeader()) setMemberView(*member, followers++);
}

void PanelCellTeam::setMemberView(const TAVMember& member, size_t index) {
    constexpr float kSmaller = 0.64f;
    const std::array places = {m_playerOne.get(), m_playerTwo.get(), m_playerThree.get(), m_playerFour.get()};
    // A fifth follower has index 4 and isn't drawn.
    if (index < places.size()) addFace(places[index], member, kSmaller);
}

void PanelCellTeam::setHighlighted(bool isHighlighted) {
    if (m_button) m_button->setHighlighted(isHighlighted);
}
