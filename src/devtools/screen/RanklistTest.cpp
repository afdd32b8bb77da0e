/*
 * Builds a menu of the ladder's cells and panels, and fills two of the panels with invented data.
 * A filler gets its panel when the entry is opened and hands it a new list each time. The
 * challenge panel is listed twice, once as it is created and once with a single opponent.
 */
#include "devtools/screen/RanklistTest.h"

#include <vector>

#include "game/data/battle/TAVBattleLog.h"
#include "game/data/battle/TAVLadder.h"
#include "game/view/rank/PanelCellChallengeLadder.h"
#include "game/view/rank/PanelCellLadderRecord.h"
#include "game/view/rank/PanelCellRanklist.h"
#include "game/view/rank/PanelChallengeLadder.h"
#include "game/view/rank/PanelLadderRecord.h"

namespace {

constexpr const char* kPlayer = "小麦";

void showOpponent(PanelChallengeLadder* view) {
    constexpr int kChallenges = 10;
    const engine::Ref<TAVLadder> opponent = engine::adopt(new TAVLadder);
    opponent->name = kPlayer;
    opponent->rank = 5;
    opponent->level = 1;
    opponent->job = 1;
    opponent->petList = {10076, 10074, 10074, 10074, 0};
    view->refreshChallengeLadderView({opponent}, kChallenges);
}

void showBattles(PanelLadderRecord* view) {
    constexpr int kChallengerLost = 1;
    // The vector starts with 16 empty references. The loop takes them by reference, so each gets
    // its object in place; a loop over copies would leave the list empty of battles.
    std::vector<engine::Ref<TAVBattleLog>> battles(16);
    for (engine::Ref<TAVBattleLog>& battle : battles) {
        battle = engine::adopt(new TAVBattleLog);
        battle->actorName = kPlayer;
        battle->result = kChallengerLost;  // the view only shows battles that have ended
    }
    view->refreshLadderBattleLogView(battles);
}

}  // namespace

RanklistTest::RanklistTest() {
    createTestMenu({
        opens<PanelCellRanklist>("testCellRanklist"),
        doesNothing("testRanklistTable"),
        opens<PanelChallengeLadder>("testChallengeLadder"),
        opens<PanelCellChallengeLadder>("testCellChallengeLadder"),
        opens<PanelChallengeLadder>("testChallengeLadderTable", showOpponent),
        opens<PanelCellLadderRecord>("testCellLadderRecord"),
        opens<PanelLadderRecord>("testLadderRecord", showBattles),
    });
}
