/*
 * Tests the window of the player's own team, with requests recorded instead of answered. It covers
 * the menu of a member, leaving, and dissolving, which is open to the leader alone. The window has
 * to follow the player into another team while it is open.
 */
#include "game/view/team/TAVTeamPopupView.h"

#include <gmock/gmock.h>

#include "game/data/TAVActionType.h"
#include "game/view/popup/MenuPopupView.h"
#include "game/world/TeamManager.h"
#include "tests/support/DungeonViews.h"
#include "tests/support/Screen.h"
#include "tests/support/TeamOf.h"

using testing::ElementsAre;
using testing::IsEmpty;
using testing::Pair;

namespace {

class TeamWindow : public DungeonViews {
protected:
    static constexpr int32_t kTeam = 5, kMate = 8;

    // The first of the players leads the team, so the order of the ids decides what the window
    // allows. The team is set and has arrived before the window is created from it.
    TAVTeamPopupView* openWith(const std::vector<int32_t>& players) {
        player->m_teamID = kTeam;
        arrive(kForest, {teamOf(kTeam, players)});
        return open(TAVTeamPopupView::create());
    }
};

}  // namespace

TEST_F(TeamWindow, AsksForTheCardOfAMember) {
    openWith({kOwnID, kMate});
    EXPECT_FALSE(Screen::shows(std::to_string(kOwnID)));
    Screen::press(std::to_string(kMate));
    Screen::press("查看详细");
    EXPECT_FALSE(isOpen<MenuPopupView>());
    // Only the menu closes on the choice; the team window stays behind it.
    EXPECT_TRUE(isOpen<TAVTeamPopupView>());
    EXPECT_THAT(asked(), ElementsAre(Pair(int{TAVActionType::ShowPlayerInfo}, kMate)));
}

TEST_F(TeamWindow, IsTheWayOut) {
    openWith({kMate, kOwnID});
    Screen::press("解散队伍");
    EXPECT_THAT(asked(), IsEmpty()) << "that is for the leader";
    Screen::press("离开队伍");
    EXPECT_FALSE(isOpen<TAVTeamPopupView>());
    EXPECT_THAT(asked(), ElementsAre(Pair(int{TAVActionType::LeaveTeam}, kTeam)));

    TAVTeamPopupView* window = openWith({kMate, kOwnID});
    // The player now leads a team of one, and the open window must drop the old mate after the
    // refresh.
    player->m_teamID = kTeam + 1;
    TeamManager::instance()->addTeam(teamOf(kTeam + 1, {kOwnID}));
    window->refreshUI();
    EXPECT_FALSE(Screen::shows(std::to_string(kMate)));
    Screen::press("解散队伍");
    EXPECT_FALSE(isOpen<TAVTeamPopupView>());
    // The request has to name team 6 and not team 5, with which the window was opened.
    EXPECT_THAT(asked(), ElementsAre(Pair(int{TAVActionType::DissolveTeam}, kTeam + 1)));
}
