#include "game/scene/TAVBaseScene.h"

#include <gmock/gmock.h>

#include "game/TAVActionManager.h"
#include "game/scene/TAVReplaceSceneAction.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"

using engine::adopt;
using engine::Ref;
using engine::TestDriver;
using testing::ElementsAre;

namespace {

class Scene : public TAVBaseScene {
public:
    void actionDidExecute(TAVAction* action) override { done.push_back(action->type); }
    std::vector<int> done;
};

}  // namespace

TEST(TAVBaseScene, CarriesOutActionsAndLetsOneOfThemReplaceIt) {
    TestDriver::start(480, 800, engine::Window::Kind::NoGl);
    const Ref<Scene> first = adopt(new Scene), second = adopt(new Scene);
    engine::Director::instance()->runFirstScene(first);
    TestDriver::frame();
    EXPECT_EQ(TAVBaseScene::getCurrentBaseScene(), first);

    TAVActionManager::instance()->addAction(new TAVReplaceSceneAction(second));
    TAVActionManager::instance()->addAction(5);
    TestDriver::frame();
    EXPECT_THAT(first->done, ElementsAre(13, 5)) << "the old scene runs to the end of the frame";
    EXPECT_EQ(TAVBaseScene::getCurrentBaseScene(), second);
    EXPECT_TRUE(second->done.empty());

    delete new TAVReplaceSceneAction(first);
    TestDriver::frame();
    EXPECT_EQ(first->referenceCount(), 1);
    TAVReplaceSceneAction(nullptr).execute();
    TestDriver::frame();
    EXPECT_EQ(TAVBaseScene::getCurrentBaseScene(), second);
}
