/*
 * Offers two popups in a menu and shows the chosen one on the display layer.
 */
#include "devtools/widget/TAVViewTest.h"

#include "devtools/widget/MyPopupView.h"
#include "devtools/widget/ServerListPopupView.h"
#include "platform/engine/base/Log.h"

TAVViewTest::TAVViewTest() {
    createDisplayLayer();
    createTestMenu({
        {"MyPopup", [this] { addChildToDisplay(engine::autoreleased(new MyPopupView)); }},
        {"ListPopup", [this] { addChildToDisplay(engine::autoreleased(new ServerListPopupView)); }},
    });
}

void TAVViewTest::subTestSelected(const std::string& tag) {
    engine::log("stringTag=%s", tag.c_str());
    BaseTest::subTestSelected(tag);
}
