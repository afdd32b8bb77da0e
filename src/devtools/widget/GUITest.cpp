#include "devtools/widget/GUITest.h"

#include "game/view/TAVViewHelper.h"
#include "platform/engine/base/Files.h"

GUITest::GUITest() {
    engine::Files::addSearchPath("test/gui/Published-iOS/panelResources/");
    engine::Node* node =
        TAVViewHelper::getSimplePanelNode("test/gui/Published-iOS/ParticleFlower.paneli", this);
    if (!node) return;
    node->setPosition(240, 800);
    addChild(node);
}
