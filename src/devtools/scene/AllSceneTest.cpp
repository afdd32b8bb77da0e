/*
 * Turns the tag of a chosen entry into a scene that replaces the running one.
 */
#include "devtools/scene/AllSceneTest.h"

#include "devtools/map/OfflineWorldScene.h"
#include "devtools/mock/TAVMock.h"
#include "game/view/login/TAVLoginScene.h"
#include "platform/engine/tree/Director.h"

AllSceneTest::AllSceneTest() {
    createTestMenu(std::vector<std::string>{"ResUpdate", "Login", "charList", "world"});
}

void AllSceneTest::subTestSelected(const std::string& tag) {
    engine::Director* director = engine::Director::instance();
    if (tag == "Login") {
        director->replaceScene(engine::adopt(new TAVLoginScene));
    } else if (tag == "world") {
        // Made before the sample world is set up and shown after it; the local reference keeps the
        // scene alive in between.
        const auto world = engine::adopt(new OfflineWorldScene);
        TAVMock::setupWorldFromSample();
        director->replaceScene(world);
    }
}
