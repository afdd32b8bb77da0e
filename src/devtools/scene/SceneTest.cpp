/*
 * Offers one entry that leaves this test for a TransitionTestScene.
 */
#include "devtools/scene/SceneTest.h"

#include "devtools/scene/TextMenu.h"
#include "devtools/scene/TransitionTestScene.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/MovingTransitions.h"

SceneTest::SceneTest() {
    // The next scene is made at the press, not with the menu, and slides in for one second.
    const auto start = [](engine::Object*) {
        constexpr float kSeconds = 1;
        engine::Director::instance()->replaceScene(
            engine::SlideFromTop::create(kSeconds, TransitionTestScene::create()));
    };
    addChild(TextMenu::create(this, {{"Start Replace Scene", start}}));
}
