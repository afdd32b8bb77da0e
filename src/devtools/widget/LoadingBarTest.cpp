#include "devtools/widget/LoadingBarTest.h"

#include "game/view/TAVLoadingBar.h"

LoadingBarTest::LoadingBarTest() {
    createDisplayLayer();
    createTestMenu({{"start", TAVLoadingBar::show}, {"stop", TAVLoadingBar::hide}});
}

void LoadingBarTest::onExit() {
    TAVLoadingBar::hide();
    BaseTest::onExit();
}
