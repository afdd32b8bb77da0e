/*
 * Checks that a text view starts at its first line and can be dragged to its last. The y axis
 * points up, so the top shows at the view's height minus the text's, and the end at 0.
 */
#include "game/view/widget/TAVScrollableText.h"

#include <gtest/gtest.h>

#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

using engine::TestDriver;

TEST(TAVScrollableText, ShowsItsTopAndCanBeReadToItsEnd) {
    TestDriver::start();
    TAVScrollableText* text = TAVScrollableText::create();
    text->setContentSize({200, 100});
    text->setFontSize(20);
    text->setString("short");
    const engine::Node* label = *text->container()->children().begin();
    // A text lower than the view still hangs from the view's top, at y = 100.
    EXPECT_EQ(label->boundingBox().maxY(), 100);
    EXPECT_LT(label->contentSize().height, 40);

    std::string story;
    for (int i = 0; i < 60; ++i) story += "long ago ";
    text->setString(story.c_str());
    const float height = label->contentSize().height;
    EXPECT_GT(height, 400);
    // A label 500 high, for example, would give -400.
    EXPECT_EQ(text->contentOffset(), engine::Point(0, 100 - height));

    engine::Scene* scene = engine::Scene::create();
    scene->addChild(text);
    engine::Director::instance()->runFirstScene(scene);
    TestDriver::frame();
    // The drags add up to 30 * 80 = 2400 points, and the 120 frames after them let any motion that
    // is left settle at the limit.
    for (int i = 0; i < 30; ++i) {
        TestDriver::touchDown(100, 10);
        TestDriver::touchMove(100, 90);
        TestDriver::touchUp(100, 90);
        TestDriver::frames(2);
    }
    TestDriver::frames(120);
    EXPECT_EQ(text->contentOffset(), engine::Point(0, 0)) << "the last line stands at the bottom";
}
