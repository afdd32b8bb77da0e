/*
 * Shows a FullViewTestLayer as the only child added here.
 */
#include "devtools/widget/FullViewTest.h"

#include "devtools/widget/FullViewTestLayer.h"

FullViewTest::FullViewTest() {
    addChild(engine::autoreleased(new FullViewTestLayer));
}
