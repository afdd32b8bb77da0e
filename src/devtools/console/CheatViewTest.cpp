#include "devtools/console/CheatViewTest.h"

#include "devtools/console/TAVCheatView.h"

CheatViewTest::CheatViewTest() {
    createDisplayLayer();
    createTestMenu({{"Cheat", [this] { testCheatView(); }}});
}

void CheatViewTest::testCheatView() {
    addChildToDisplay(TAVCheatView::create());
}
