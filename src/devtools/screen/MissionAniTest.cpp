#include "devtools/screen/MissionAniTest.h"

#include "game/view/TAVViewHelper.h"
#include "game/view/mission/TAVMissionAniPopupView.h"

MissionAniTest::MissionAniTest() {
    createTestMenu({SubTest{"testMission", [this] { openMissions(); }}});
}

void MissionAniTest::openMissions() {
    TAVMissionAniPopupView* popup = TAVMissionAniPopupView::create();
    TAVViewHelper::addChildWithActionBackground(getDisplayLayer(), popup, Popups::kWithDim);
    popup->updatePlayerList({215, 214, 216, 218});
}
