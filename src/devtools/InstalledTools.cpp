#include "devtools/console/TAVCheatView.h"
#include "devtools/navigator/QVTestManager.h"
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
        TestScene::create();  // makes the tree, to which the arrow leads back
        QVTestManager* tests = QVTestManager::instance();
        tests->moveToTestNode(tests->addTest(MassUnitTest::getName(), MassUnitTest::create));
    }
    engine::Node* createCheatConsole() override { return TAVCheatView::create(); }
} g_tools;

}  // namespace
