/*
 * Reads the popup from its layout file, with a loader for its root layer, and adds it on top of
 * this test.
 */
#include "devtools/widget/PopupTest.h"

#include "devtools/TestHelper.h"
#include "devtools/widget/PopupTestLayerLoader.h"

void PopupTest::onShowClicked(engine::Object* /*sender*/, engine::ControlEvent /*event*/) {
    engine::Node* popup = TestHelper::readLayout("PopupLayout.paneli", "PopupLayoutLoader",
                                                 PopupTestLayerLoader::loader(), this);
    if (popup) addChild(popup);
}
