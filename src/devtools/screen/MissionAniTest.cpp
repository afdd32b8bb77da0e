#include "devtools/screen/MissionAniTest.h"

#include "game/view/TAVViewHelper.h"
#include "game/view/mission/TAVMissionAniPopupView.h"

MissionAniTest::MissionAniTest() {
    createTestMenu({SubTest{"testMission", [this] { openMissions(); }}});
}

void MissionAniTest::openMissions() {
    constexpr bool kDim = true;
    TAVMissionAniPopupView* popup = TAVMissionAniPopupView::create();
    TAVViewHelper::addChildWithActionBackground(getDisplayLayer(), popup, kDim);
    popup->updatePlayerList({215, 214, 216, 218});
}
