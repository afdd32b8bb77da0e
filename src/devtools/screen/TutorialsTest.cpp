/*
 * Tries out the tutorial panel, the list of completed tutorials and a long toast. The entries that
 * save, load, reset and start work on shared singletons, so what the log shows depends on the
 * entries chosen before.
 */
#include "devtools/screen/TutorialsTest.h"

#include "game/data/config/CUserProfile.h"
#include "game/view/tutorial/PanelTutorials.h"
#include "game/view/tutorial/TutorialMgr.h"
#include "game/view/widget/Toasts.h"
#include "game/view/world/PanelWorldMap.h"

namespace {

void finishTwoTutorials() {
    TutorialMgr::instance()->doneTutorial(1);
    TutorialMgr::instance()->doneTutorial(2);
}

void logDoneTutorials() {
    TutorialMgr* tutorials = TutorialMgr::instance();
    // Loading comes before the questions, so that the log reflects the loaded data.
    tutorials->loadTutorialDoneData();
    // finishTwoTutorials leaves 3 alone, which gives a value to compare 1 and 2 with.
    for (int id = 1; id <= 3; id++) engine::log("%d isDone = %d", id, tutorials->isTutorialDone(id));
}

void showLongToast() {
    Toasts::showToastText(
        "巴拉巴拉巴拉巴拉巴拉巴拉巴拉巴拉巴拉巴拉巴！！！\n巴拉巴拉巴拉巴拉巴拉巴拉巴拉巴拉巴拉巴拉巴！！！");
}

}  // namespace

TutorialsTest::TutorialsTest() {
    constexpr int kTutorial = 19;
    createTestMenu({
        {"testTutorialsView", [this] { openTutorial(); }},
        {"testSaveDoneData", finishTwoTutorials},
        {"testLoadDoneData", logDoneTutorials},
        {"testResetDoneData", [] { CUserProfile::instance()->resetTutorial(); }},
        {"testStartTutorial", [this] { TutorialMgr::instance()->startTutorial(this, kTutorial); }},
        {"testToast", showLongToast},
    });
}

void TutorialsTest::openTutorial() {
    // Both views go on the display layer, the map first and the tutorial after it.
    open<PanelWorldMap>();
    open<PanelTutorials>([](PanelTutorials* view) { view->setCanClickPoint({226, 490}); });
}
