/*
 * Gives the game its developer tools: a global object hands itself to install as it is
 * constructed, and its methods then open the test scene or the self checks, or create the cheat
 * console.
 */
#include "devtools/console/TAVCheatView.h"
#include "devtools/navigator/TestScene.h"
#include "devtools/unitTest/MassUnitTest.h"
#include "game/view/DeveloperTools.h"
#include "platform/engine/tree/Director.h"

namespace {

/// Installs itself as soon as the library is loaded.
class InstalledTools : public DeveloperTools {
public:
    InstalledTools() { install(this); }

    void openTestScenes() override { engine::Director::instance()->replaceScene(TestScene::create()); }
    void openSelfChecks() override {
        engine::Director::instance()->replaceScene(engine::adopt(MassUnitTest::create()));
    }
    engine::Node* createCheatConsole() override { return TAVCheatView::create(); }
} g_tools;

}  // namespace
