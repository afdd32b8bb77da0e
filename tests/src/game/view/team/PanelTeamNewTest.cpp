/*
 * Checks that the page of teams on a map sends its request to join for the row that is selected,
 * also after the list has been replaced or emptied.
 */
#include "game/view/team/PanelTeamNew.h"

#include <gmock/gmock.h>

#include "game/data/TAVActionType.h"
#include "tests/support/DungeonViews.h"
#include "tests/support/Screen.h"
#include "tests/support/TeamOf.h"

using testing::ElementsAre;
using testing::Pair;

using TeamsOnTheMap = DungeonViews;

TEST_F(TeamsOnTheMap, AreAskedByTheirRow) {
    PanelTeamNew* page = open(PanelTeamNew::createView());
    const auto whoIsAsked = [] {
        Screen::press("申请入队");
        // Each check expects only the newest request, so asked has to forget those it has already
        // returned.
        return asked();
    };
    page->refreshTeamView({teamOf(3, {30}), teamOf(4, {40})});
    engine::TestDriver::frame();
    EXPECT_THAT(whoIsAsked(), ElementsAre(Pair(int{TAVActionType::JoinTeam}, 3)));
    Screen::press("40的队伍");
    EXPECT_THAT(whoIsAsked(), ElementsAre(Pair(int{TAVActionType::JoinTeam}, 4)));
    // The second row stays selected and now holds team 5. Team 4 has moved up to the first row,
    // and the selection doesn't follow it.
    page->refreshTeamView({teamOf(4, {40}), teamOf(5, {50})});
    EXPECT_THAT(whoIsAsked(), ElementsAre(Pair(int{TAVActionType::JoinTeam}, 5)));

    page->refreshTeamView({});
    EXPECT_THAT(whoIsAsked(), ElementsAre());
    Screen::waitFor("当前地图上没有队伍哦!");
}
