/*
 * Puts a touch-logging layer and the cheat view into one scene.
 */
#include "devtools/engine/EngineTouchTest.h"

#include "devtools/console/TAVCheatView.h"
#include "devtools/engine/MyTouchLayer.h"

EngineTouchTest::EngineTouchTest() {
    addChild(MyTouchLayer::create());
    addChild(TAVCheatView::create());
}
