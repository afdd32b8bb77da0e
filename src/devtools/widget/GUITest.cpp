/*
 * Loads a panel from a layout file and shows it at a fixed place.
 */
#include "devtools/widget/GUITest.h"

#include "game/view/Layouts.h"
#include "platform/engine/base/Files.h"

GUITest::GUITest() {
    engine::Files::addSearchPath("test/gui/Published-iOS/panelResources/");
    engine::Node* node = Layouts::getSimplePanelNode("test/gui/Published-iOS/ParticleFlower.paneli", this);
    // Without a node the test stays empty.
    if (!node) return;
    node->setPosition(240, 800);
    addChild(node);
}
