/*
 * Starts and stops the shared loading bar from a menu, and hides it when the test is left.
 */
#include "devtools/widget/LoadingBarTest.h"

#include "game/view/TAVLoadingBar.h"
#include "game/view/widget/PanelnetLoading.h"

LoadingBarTest::LoadingBarTest() {
    createDisplayLayer();
    const auto start = [] {
        TAVLoadingBar::show();
        // Asked for only after show(), and skipped when there is no bar.
        if (engine::Node* bar = TAVLoadingBar::instance()->getLoadingBar())
            bar->setZOrder(0);  // below "stop"
    };
    createTestMenu({{"start", start}, {"stop", TAVLoadingBar::hide}});
}

void LoadingBarTest::onExit() {
    TAVLoadingBar::hide();
    BaseTest::onExit();
}
