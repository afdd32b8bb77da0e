/*
 * Walks through the developers' menu by way of the QVTestManager singleton, entering each entry
 * that can make a scene and going back. The walk is handed to expectNothingStays as one function.
 */
#include "devtools/navigator/TestMenu.h"

#include "tests/support/TestScenes.h"

namespace {

/// Opens all entries of the developers' menu, one after the other.
class WholeTestMenu : public TestScenes {
protected:
    WholeTestMenu() { engine::Director::instance()->replaceScene(engine::adopt(new TestMenu)); }
    ~WholeTestMenu() override { QVTestManager::instance()->clearAllTest(); }

    static void openAndLeaveEach() {
        QVTestManager* manager = QVTestManager::instance();
        for (engine::Node* entry : manager->getNodesByName(manager->getRootNode(), "")) {
            const QVTestData* data = QVTestData::getQVTestDataFromNode(entry);
            // Entries without a factory have no scene to open.
            if (!data->factory) continue;
            SCOPED_TRACE(data->name);
            // Read anew for every entry, because it is compared only with what this entry opens.
            const engine::Scene* menu = engine::Director::instance()->runningScene();
            manager->moveToTestNode(entry);
            engine::TestDriver::frames(5);
            EXPECT_NE(engine::Director::instance()->runningScene(), menu);
            EXPECT_TRUE(TAVNetwork::instance()->isIdle()) << "it asks a server that isn't there";
            manager->back();
            engine::TestDriver::frames(2);
            // Going back must end at the parent of the entry, not at the root.
            EXPECT_EQ(manager->getCurrentHeadNode(), entry->parent());
        }
    }
};

}  // namespace

TEST_F(WholeTestMenu, OpensAndLeavesEverySceneAndKeepsNothing) {
    expectNothingStays(openAndLeaveEach);
}
