/*
 * Offers one entry that opens the mission animation popup over a dimmed background. The popup
 * joins the tree before it gets its list of four ids.
 */
#include "devtools/screen/MissionAniTest.h"

#include "game/view/mission/TAVMissionAniPopupView.h"
#include "game/view/popup/Popups.h"

MissionAniTest::MissionAniTest() {
    createTestMenu({SubTest{"testMission", [this] { openMissions(); }}});
}

void MissionAniTest::openMissions() {
    TAVMissionAniPopupView* popup = TAVMissionAniPopupView::create();
    Popups::addChildWithActionBackground(this, popup, Popups::kWithDim);
    popup->updatePlayerList({215, 214, 216, 218});
}
