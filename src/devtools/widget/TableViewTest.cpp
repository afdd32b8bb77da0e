/*
 * Reads a layout whose root is a TableViewTestLayer and lets that layer build its list.
 */
#include "devtools/widget/TableViewTest.h"

#include "devtools/TestHelper.h"
#include "devtools/widget/TableViewTestLayer.h"
#include "devtools/widget/TableViewTestLoader.h"
#include "platform/engine/base/Files.h"

TableViewTest::TableViewTest() {
    engine::Files::addSearchPath("test/gui/Published-iOS/");
    engine::Node* node = TestHelper::readLayout("CommonTestLayout.paneli", "CommonTestLayoutLoader",
                                                TableViewTestLoader::loader(), this);
    if (!node) return;
    addChild(node);
    // Only now, after reading, has the layer been given its panel.
    if (auto* layer = dynamic_cast<TableViewTestLayer*>(node)) layer->setupLayout();
}
