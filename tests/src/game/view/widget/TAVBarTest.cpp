/*
 * Checks that a bar stretches its fill to the given fraction, changes the picture with its type,
 * and turns a content size into a scale of that picture.
 */
#include "game/view/widget/TAVBar.h"

#include <gtest/gtest.h>

#include "game/view/widget/Pictures.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/testing/TestDriver.h"
#include "tests/PackedWorld.h"

using engine::Sprite;

TEST(TAVBar, ShowsAFractionOfItsType) {
    engine::TestDriver::start();
    engine::Files::setPackageRoot(packedWorld() / "package");

    TAVBar* bar = Pictures::addBar(nullptr, TAVBar::HP, 0.5f, {});
    // Looked up anew for each check, as a change of type may put another sprite last.
    const auto fill = [bar] { return dynamic_cast<Sprite*>(bar->children().end()[-1].get()); };
    ASSERT_TRUE(fill());
    EXPECT_EQ(fill()->scaleX(), 1) << "full, however large it is";
    bar->setBarPercent(0.3f);
    // Setting the same type again keeps the 0.3, while the change to MP below goes back to full.
    bar->setBarType(TAVBar::HP);
    EXPECT_FLOAT_EQ(fill()->scaleX(), 0.3f);
    const engine::Texture* health = fill()->texture();
    bar->setBarType(TAVBar::MP);
    EXPECT_NE(fill()->texture(), health);
    EXPECT_FLOAT_EQ(fill()->scaleX(), 1);

    const engine::Size picture = fill()->contentSize();
    bar->setContentSize({2 * picture.width, 3 * picture.height});
    EXPECT_EQ(engine::Point(bar->scaleX(), bar->scaleY()), engine::Point(2, 3));
    engine::Files::setPackageRoot(".");
}
