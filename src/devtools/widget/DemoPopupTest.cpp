/*
 * Offers a menu entry that adds a new popup to the display layer.
 */
#include "devtools/widget/DemoPopupTest.h"

#include "devtools/widget/TAVDemo1PopupView.h"

DemoPopupTest::DemoPopupTest() {
    createDisplayLayer();
    createTestMenu(
        {{"LargePopup", [this] { addChildToDisplay(engine::autoreleased(new TAVDemo1PopupView)); }}});
}
