/*
 * Checks how base scenes receive queued actions, replace one another and let go of what they have
 * loaded. Actions go through the shared TAVActionManager and are carried out as frames pass, so
 * each test posts, runs frames and then looks at which scene got what. While a fade runs there is
 * no current base scene, and what arrives has to wait for the new one. The later tests write
 * sprite files of their own to watch the loaded data and the drawing.
 */
#include "game/view/scene/TAVBaseScene.h"

#include <gmock/gmock.h>

#include "engine/sprite/QVSprite.h"
#include "game/data/TAVActionManager.h"
#include "game/view/scene/TAVReplaceSceneAction.h"
#include "platform/engine/base/Weak.h"
#include "platform/engine/draw/Renderer.h"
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

// Keeps the types of the actions this scene was told about, in the order they were carried out.
class Scene : public TAVBaseScene {
public:
    void actionDidExecute(TAVAction* action) override { done.push_back(action->type); }
    std::vector<int> done;
};

/// Writes down which scene ran when it was its turn.
class Reply : public TAVAction {
public:
    // The list is held by reference and must outlive the action, which may run many frames later.
    explicit Reply(std::vector<TAVBaseScene*>& receivers) : TAVAction(2), m_receivers(receivers) {}
    void execute() override { m_receivers.push_back(TAVBaseScene::getCurrentBaseScene()); }

private:
    std::vector<TAVBaseScene*>& m_receivers;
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

/// Shows figures in the middle, the last one in front.
class CrowdScene : public TAVBaseScene {
public:
    explicit CrowdScene(const std::vector<Ref<QVSprite>>& crowd) {
        for (const Ref<QVSprite>& each : crowd) {
            // Horse and hero still belong to the crowd before, and a node can have only one
            // parent. The references in the list keep them alive in between.
            each->removeFromParent();
            each->setPosition(240, 400);
            addChild(each);
        }
    }
};

// Writes a square picture and a sprite file with one animation, then loads it, so the files exist
// before initWithFile() reads them. The number names the files and must be different for each
// figure.
Ref<QVSprite> figure(const SpriteFiles& files, int number, const engine::Color4& color, int side) {
    const std::string name = "guest" + std::to_string(number);
    files.writeFragmentFile(number, color, side, side);
    files.writeSprite(name, {number}, {frameOf({{}})}, {animationOf(0, {0})});
    const Ref<QVSprite> figure = adopt(new QVSprite);
    EXPECT_TRUE(figure->initWithFile("ani/" + name + ".ani"));
    figure->setCurrentAnimationIndex(0);
    return figure;
}

int loadedFiguresAfter(Ref<engine::Scene> next) {
    Director::instance()->replaceScene(next);
    // Drops this function's hold on the scene, so that it does not keep alive what the director
    // has given up.
    next = nullptr;
    // At least one frame has to run, as the old scene may still be current right after the call.
    // During a fade there is no current base scene, so the loop goes on until it is over.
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
    // The 5 was posted after the replacement and still goes to the first scene, in the same frame.
    EXPECT_THAT(first->done, ElementsAre(13, 5)) << "posted before anybody asked for another scene";
    EXPECT_EQ(TAVBaseScene::getCurrentBaseScene(), second);
    EXPECT_TRUE(second->done.empty());

    // An action that is deleted without being carried out must give back its scene, which leaves
    // the test's own reference as the only one.
    delete new TAVReplaceSceneAction(first);
    TestDriver::frame();
    EXPECT_EQ(first->referenceCount(), 1);
    // Without a scene to go to, the current one stays.
    TAVReplaceSceneAction(nullptr).execute();
    TestDriver::frame();
    EXPECT_EQ(TAVBaseScene::getCurrentBaseScene(), second);
}

TEST(TAVBaseScene, GetsWhatComesInWhileItsOwnFadeRuns) {
    TestDriver::start(480, 800, engine::Window::Kind::NoGl);
    TAVActionManager* manager = TAVActionManager::instance();
    const Ref<Scene> world = adopt(new Scene), battle = adopt(new Scene);
    Director::instance()->runFirstScene(world);
    TestDriver::frame();

    std::vector<TAVBaseScene*> receivers;
    manager->addAction(5);
    manager->addNetworkAction(new Reply(receivers));  // to what the new scene has asked while it was built
    TAVReplaceSceneAction::fadeTo(battle, 0.3f);
    // Posted after the fade was asked for, so this one belongs to the new scene, while the 5 above
    // still goes to the old one.
    manager->addAction(17);
    TestDriver::frames(5);
    manager->addAction(18);
    manager->addNetworkAction(new Reply(receivers));
    TestDriver::frames(5);
    // After ten frames the fade is still running, and both replies are held back with 17 and 18.
    ASSERT_FALSE(TAVBaseScene::getCurrentBaseScene());
    EXPECT_THAT(world->done, ElementsAre(5)) << "posted before anybody asked for another scene";
    EXPECT_TRUE(receivers.empty());
    EXPECT_TRUE(battle->done.empty());

    TestDriver::frames(15);
    EXPECT_THAT(receivers, ElementsAre(battle, battle));
    // The two replies, of type 2, come before the plain actions, although 17 was posted before the
    // second reply.
    EXPECT_THAT(battle->done, ElementsAre(2, 2, 17, 18));
    Director::instance()->reset();
}

TEST(TAVBaseScene, KeepsNothingOfTenScenesBefore) {
    TestDriver::start();
    const SpriteFiles files;
    files.writeFragmentFile(1, engine::Color4(255, 0, 0));
    engine::Weak<PictureScene> last;
    for (int i = 0; i < 10; ++i) {
        const std::string name = "scene" + std::to_string(i);
        // All ten sprites use the same picture but have files of their own, so one that was not
        // released would raise the count above 1.
        files.writeSprite(name, {1}, {frameOf({{}})}, {animationOf(0, {0})});
        Ref<PictureScene> next = adopt(new PictureScene("ani/" + name + ".ani"));
        // Remembers the new scene and hands back the one before it. Both are weak, so they do not
        // keep a scene alive; in the first round there is none before.
        const engine::Weak<PictureScene> replaced = std::exchange(last, next.get());
        // Odd rounds fade and even ones replace directly, so both ways have to release the old
        // scene.
        const bool fades = i % 2 == 1;
        Ref<engine::Scene> way = next;
        if (fades) way = engine::FadeTransition::create(0.1f, next);
        // From here only the way to the scene holds it, and that is moved into the call below.
        next = nullptr;
        EXPECT_EQ(loadedFiguresAfter(std::move(way)), 1) << name;
        EXPECT_FALSE(replaced) << name;
    }
    Director::instance()->reset();
}

TEST(TAVBaseScene, DrawsOldFriendsAndNewOnesInOneCall) {
    constexpr int kScenes = 6, kGuests = 4;  // a texture has room for 16 of them
    TestDriver::start();
    const SpriteFiles files;
    const engine::Color4 red(255, 0, 0), blue(0, 0, 255);
    const Ref<QVSprite> horse = figure(files, 1, blue, 20), hero = figure(files, 2, red, 20);
    for (int scene = 0; scene < kScenes; ++scene) {
        std::vector<Ref<QVSprite>> crowd = {horse};
        for (int guest = 0; guest < kGuests; ++guest)
            crowd.push_back(figure(files, 10 + scene * kGuests + guest, blue, 500));
        // The hero is added last and must cover the larger blue guests in the middle, which the
        // red pixel proves.
        crowd.push_back(hero);
        Director::instance()->replaceScene(adopt(new CrowdScene(crowd)));
        TestDriver::frames(2);  // the first one fills the texture
        EXPECT_EQ(engine::Renderer::instance()->glCallsDrawn(), 1) << "scene " << scene;
        EXPECT_EQ(TestDriver::colorAt(240, 400), red) << "scene " << scene;
    }
    Director::instance()->reset();
}
