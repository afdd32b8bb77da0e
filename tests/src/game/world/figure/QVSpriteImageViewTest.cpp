/*
 * Checks that the view holds at most one character, placed by its sprite type, and that flipping
 * works through the sign of the horizontal scale.
 */
#include "game/world/figure/QVSpriteImageView.h"

#include <gtest/gtest.h>

#include "platform/engine/testing/TestDriver.h"
#include "tests/support/SpriteFiles.h"

TEST(QVSpriteImageView, ShowsOneCharacterAtATime) {
    engine::TestDriver::start();
    const SpriteFiles files;
    files.writeSprite("mon_1", {}, {frameOf({}), frameOf({})}, {animationOf(0, {0, 1})});
    constexpr int kPet = 10001, kNobody = 12345;

    QVSpriteImageView* view = QVSpriteImageView::create();
    const auto placeOfOnlyChild = [view] {
        EXPECT_EQ(view->children().end() - view->children().begin(), 1);
        return (*view->children().begin())->position();
    };
    view->setWithIconID(kPet);
    EXPECT_EQ(placeOfOnlyChild(), engine::Point(-32, -32));
    // A number without a sprite file must also clear the character shown before, not leave it
    // standing.
    view->setWithNPCID(kNobody);
    EXPECT_TRUE(view->children().isEmpty());
    view->setSpriteType(QVSpriteImageView::FIGURE);
    view->setWithIconID(kPet);
    EXPECT_EQ(placeOfOnlyChild(), engine::Point(0, 0));

    view->setScaleX(2);
    view->setFlipX(true);
    // The flag sets a direction and doesn't toggle, so asking twice still gives -2, and the size
    // of 2 survives both ways.
    view->setFlipX(true);
    EXPECT_EQ(view->scaleX(), -2);
    view->setFlipX(false);
    EXPECT_EQ(view->scaleX(), 2);
    engine::TestDriver::drainPool();
}
