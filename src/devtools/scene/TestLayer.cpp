/*
 * Builds a gradient with one button, which swaps the layer for a new one in other random colors.
 */
#include "devtools/scene/TestLayer.h"

#include "devtools/navigator/QVTestManager.h"
#include "devtools/scene/TextMenu.h"
#include "devtools/widget/RandomColors.h"
#include "platform/engine/tree/GradientLayer.h"

TestLayer::TestLayer() {
    engine::ColorLayer* ground = RandomColors::createGradient();
    ground->addChild(TextMenu::create(this, {{"Replace Layer \n\n The background \ncolor should \nchange",
                                              [this](engine::Object*) { replaceLayer(); }}}));
    addChild(ground);
}

void TestLayer::replaceLayer() {
    engine::Node* scene = parent();
    // A layer that isn't in a scene has nothing to be replaced in.
    if (!scene) return;
    // Removes this layer too, so only the local pointer is used from here on. The navigation bar
    // has to be added again.
    scene->removeAllChildren();
    scene->addChild(engine::autoreleased(new TestLayer));
    QVTestManager::instance()->addNavigationBar(scene, false);
}
