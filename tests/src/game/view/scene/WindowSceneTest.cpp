/*
 * Checks when a window scene makes its view. A scene built with SYNCS_STEPS has none until it is
 * shown, while one that calls makeView in its constructor must go on with that same view when it
 * is shown.
 */
#include "game/view/scene/WindowScene.h"

#include <gtest/gtest.h>

#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Layer.h"

using engine::adopt;

namespace {

class Goods : public engine::Layer {
public:
    static Goods* createView() { return engine::autoreleased(new Goods); }
};

class ForgeScene : public WindowScene<Goods> {
public:
    ForgeScene() : WindowScene(SYNCS_STEPS) {}
};

/// Is filled before it is shown.
class ShopScene : public WindowScene<Goods> {
public:
    ShopScene() : WindowScene(!SYNCS_STEPS) { makeView(); }
};

void show(engine::Scene* scene) {
    engine::Director::instance()->runFirstScene(scene);
    engine::TestDriver::frame();
}

}  // namespace

TEST(WindowScene, MakesItsViewOnceAtTheRightTime) {
    engine::TestDriver::start(480, 800, engine::Window::Kind::NoGl);
    const auto forge = adopt(new ForgeScene);
    EXPECT_EQ(forge->getView(), nullptr);
    show(forge);
    ASSERT_NE(forge->getView(), nullptr);
    EXPECT_EQ(forge->getView()->scene(), forge);

    const auto shop = adopt(new ShopScene);
    // The address is kept for the comparison after the showing; a view made a second time would
    // differ from it.
    const Goods* goods = shop->getView();
    ASSERT_NE(goods, nullptr);
    show(shop);
    EXPECT_EQ(shop->getView(), goods);
    // The director is shared by the whole process, so it must let go of this test's scene.
    engine::Director::instance()->reset();
}
