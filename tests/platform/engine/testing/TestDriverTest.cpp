#include "platform/engine/testing/TestDriver.h"

#include <gmock/gmock.h>

#include "platform/engine/input/Dispatcher.h"
#include "platform/engine/input/Touch.h"
#include "platform/engine/input/TouchListener.h"
#include "platform/engine/phone/JavaSide.h"
#include "platform/engine/phone/Jni.h"
#include "platform/engine/tree/ColorLayer.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

using namespace engine;

namespace {

const Color4 kRed{255, 0, 0};
const Color4 kBlue{0, 0, 255};

/// Red above, blue below.
Scene* twoColours() {
    Scene* scene = Scene::create();
    scene->addChild(ColorLayer::create(kBlue, 480, 400));
    ColorLayer* upper = ColorLayer::create(kRed, 480, 400);
    upper->setPosition(0, 400);
    scene->addChild(upper);
    return scene;
}

}  // namespace

TEST(TestDriver, ShowsTheFrameUprightAtItsOwnPixels) {
    TestDriver::start(720, 1280);
    Director::instance()->runFirstScene(twoColours());
    TestDriver::frame();

    EXPECT_EQ(TestDriver::colorAt(470, 790), kRed);
    EXPECT_EQ(TestDriver::colorAt(10, 10), kBlue);
    const Ref<Image> shot = TestDriver::screenshot();
    ASSERT_EQ(shot->width(), 720);
    ASSERT_EQ(shot->height(), 1280);
    EXPECT_EQ(shot->pixels()[0], 255) << "the top left pixel is red";
    EXPECT_EQ(shot->pixels()[4 * 720 * 1280 - 2], 255) << "the bottom right one is blue";
}

TEST(TestDriver, TapsTheCentreOfANodeWhereverItsParentsPutIt) {
    TestDriver::start(480, 800, Window::Kind::NoGl);
    Scene* scene = Scene::create();
    Node* parent = Node::create();
    parent->setPosition(100, 200);
    parent->setScale(2);
    Node* node = Node::create();
    node->setPosition(10, 20);
    node->setContentSize({30, 40});
    parent->addChild(node);
    scene->addChild(parent);
    Director::instance()->runFirstScene(scene);
    TestDriver::frame();

    std::vector<Point> heard;
    TouchListener* listener = TouchListener::create(false);
    listener->onBegan = [&heard](Touch* touch) {
        heard.push_back(touch->location());
        return true;
    };
    listener->onEnded = [&heard](Touch* touch) { heard.push_back(touch->location()); };
    Dispatcher::instance()->add(listener, node);
    TestDriver::tap(node);

    const Point centre{150, 280};
    EXPECT_THAT(heard, testing::ElementsAre(centre, centre));
    EXPECT_FALSE(TestDriver::screenshot()) << "nothing was drawn";
}

TEST(TestDriver, StartsAfreshAfterATestThatLeftEverythingOpen) {
    TestDriver::start();
    const int before = TestDriver::liveObjects();
    Director::instance()->runFirstScene(twoColours());
    TestDriver::frame();
    TestDriver::touchDown(10, 10);
    TestDriver::frame();
    TestDriver::touchMove(20, 20);

    TestDriver::start();
    EXPECT_EQ(Director::instance()->runningScene(), nullptr);
    EXPECT_EQ(TestDriver::liveObjects(), before);
    TestDriver::frame();
    EXPECT_EQ(TestDriver::commandsDrawn(), 0);
    EXPECT_EQ(TestDriver::colorAt(10, 10), Color4(0, 0, 0)) << "an empty frame is black";
}

TEST(TestDriver, GivesJavaItsOwnAnswersBack) {
    ASSERT_TRUE(JavaSide::start());
    ASSERT_TRUE(JavaSide::setAnswer("getHandset", "left behind"));
    TestDriver::start();
    StaticMethod handset;
    Jni::find("com/tav/TAVHelper", "getHandset", "()Ljava/lang/String;", handset);
    EXPECT_EQ(Jni::toText(Jni::callObject(handset)), "Desktop");
}
