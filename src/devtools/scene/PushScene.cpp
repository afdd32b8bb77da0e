/*
 * Builds a scene with a background and a "Close" entry.
 */
#include "devtools/scene/PushScene.h"

#include "devtools/navigator/BaseTest.h"
#include "devtools/scene/TextMenu.h"
#include "engine/util/VisibleRect.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/tree/Director.h"

PushScene* PushScene::create() {
    return engine::autoreleased(new PushScene);
}

PushScene::PushScene() {
    // When no background can be made, the scene still gets its menu, so it can be closed.
    if (engine::Sprite* background = BaseTest::createBackground(100, 100)) {
        background->setPosition(VisibleRect::center());
        addChild(background);
    }
    // Pops the scene on top, which brings back the one below.
    const auto close = [](engine::Object*) { engine::Director::instance()->popScene(); };
    addChild(TextMenu::create(this, {{"Close", close}}));
}
