/*
 * Offers the new world panel as a single menu entry.
 */
#include "devtools/screen/NewWorldViewTest.h"

#include "game/view/world/PanelNewWorld.h"

NewWorldViewTest::NewWorldViewTest() {
    createTestMenu({opens<PanelNewWorld>("menuTest")});
}
