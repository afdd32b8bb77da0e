/*
 * Checks how scenes follow one another: through a replace action among other actions, and directly
 * or by a fade. Small scenes record the actions they get or hold one picture. Frames are turned by
 * hand, so the tests can say what must have happened by the end of a frame, including which scenes
 * and pictures are let go.
 */
#include "game/scene/TAVBaseScene.h"

#include <gmock/gmock.h>

#include "engine/sprite/QVSprite.h"
#include "game/TAVActionManager.h"
#include "game/scene/TAVReplaceSceneAction.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/FadeTransition.h"
#include "tests/support/SpriteFiles.h"

using engine::adopt;
using engine::Director;
using engine::Ref;
using engine::TestDriver;
using testing::ElementsAre;

namespace {

class Scene : public TAVBaseScene {
public:
    // Keeps the types in the order of execution, which shows which scene got an action and when.
    void actionDidExecute(TAVAction* action) override { done.push_back(action->type); }
    std::vector<int> done;
};

/// Shows one figure, from a file of its own.
class PictureScene : public TAVBaseScene {
public:
    explicit PictureScene(const std::string& file) {
        QVSprite* figure = QVSprite::create();
        figure->initWithFile(file);
        addChild(figure);
    }
};

// Turns at least one frame, and more while no base scene is current, as during a fade. Counting
// earlier could still include the old scene's picture.
int loadedFiguresAfter(engine::Scene* next) {
    Director::instance()->replaceScene(next);
    do {
        TestDriver::frame();
    } while (!TAVBaseScene::getCurrentBaseScene());
    return QVResourceManager::instance()->getSpriteDataManager()->getObjectCount();
}

}  // namespace

TEST(TAVBaseScene, CarriesOutActionsAndLetsOneOfThemReplaceIt) {
    TestDriver::start(480, 800, engine::Window::Kind::NoGl);
    const Ref<Scene> first = adopt(new Scene), second = adopt(new Scene);
    Director::instance()->runFirstScene(first);
    TestDriver::frame();
    EXPECT_EQ(TAVBaseScene::getCurrentBaseScene(), first);

    TAVActionManager::instance()->addAction(new TAVReplaceSceneAction(second));
    TAVActionManager::instance()->addAction(5);
    TestDriver::frame();
    // 13 is the type of the replace action. The 5 added after it still reaches the first scene,
    // and the second gets nothing.
    EXPECT_THAT(first->done, ElementsAre(13, 5)) << "the old scene runs to the end of the frame";
    EXPECT_EQ(TAVBaseScene::getCurrentBaseScene(), second);
    EXPECT_TRUE(second->done.empty());

    // Never carried out, yet the action must give back its hold on the scene: only the reference
    // in this test remains.
    delete new TAVReplaceSceneAction(first);
    TestDriver::frame();
    EXPECT_EQ(first->referenceCount(), 1);
    // Without a scene to go to, the current one stays.
    TAVReplaceSceneAction(nullptr).execute();
    TestDriver::frame();
    EXPECT_EQ(TAVBaseScene::getCurrentBaseScene(), second);
}

TEST(TAVBaseScene, KeepsNoPicturesOfTheSceneBefore) {
    TestDriver::start();
    const SpriteFiles files;
    files.writeFragmentFile(1, engine::Color4(255, 0, 0));
    // Each file makes a figure of its own, so pictures that were kept would raise the count to 2
    // and then 3.
    for (const char* name : {"title", "map", "battle"}) {
        files.writeSprite(name, {1}, {frameOf({{}})}, {animationOf(0, {0})});
    }
    EXPECT_EQ(loadedFiguresAfter(adopt(new PictureScene("ani/title.ani"))), 1);
    EXPECT_EQ(loadedFiguresAfter(adopt(new PictureScene("ani/map.ani"))), 1);
    EXPECT_EQ(
        loadedFiguresAfter(engine::FadeTransition::create(0.3f, adopt(new PictureScene("ani/battle.ani")))),
        1);
    Director::instance()->reset();
}
