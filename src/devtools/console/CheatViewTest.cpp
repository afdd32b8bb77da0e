/*
 * Offers one menu entry, which puts a newly created cheat console on the display layer at each
 * press.
 */
#include "devtools/console/CheatViewTest.h"

#include "devtools/console/TAVCheatView.h"

CheatViewTest::CheatViewTest() {
    createDisplayLayer();
    createTestMenu({{"Cheat", [this] { testCheatView(); }}});
    setMenuPosition(230, 0);  // below the console's buttons
}

void CheatViewTest::testCheatView() {
    addChildToDisplay(TAVCheatView::create());
}
