/*
 * Checks that a window centres its background on the screen and that the close button hides it, by
 * tapping where the button should stand.
 */
#include "game/view/widget/TAVWindowView.h"

#include <gmock/gmock.h>

#include "platform/engine/base/Files.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"
#include "tests/PackedWorld.h"

using engine::TestDriver;

namespace {

// Both only switch visibility, so isVisible() tells whether the close button has reached hide().
class Window : public TAVWindowView {
public:
    void show() override { setVisible(true); }
    void hide() override { setVisible(false); }
};

}  // namespace

TEST(TAVWindowView, StandsInTheMiddleAndClosesByItsButton) {
    TestDriver::start(480, 800, engine::Window::Kind::NoGl);
    engine::Files::setPackageRoot(packedWorld() / "package");
    engine::Scene* scene = engine::Scene::create();
    const engine::Ref<Window> window = engine::adopt(new Window);
    scene->addChild(window);
    engine::Director::instance()->runFirstScene(scene);

    constexpr const char* kBackground = "game/bg/bg_lvup.png";  // 440 x 220
    // A picture that can't be found must not keep the next one from being set.
    for (const char* path : {kBackground, "missing.png", kBackground}) window->setBackgoundImage(path);
    window->setTitle("公会");
    window->setTitle("商店");
    window->setShowCloseButton(true);
    TestDriver::frame();
    // On 480 x 800 the background starts at ((480 - 440) / 2, (800 - 220) / 2) = (20, 290). The
    // tap lies 30 inside its upper right corner, at (430, 480).
    TestDriver::tap(20 + 440 - 30, 290 + 220 - 30);
    EXPECT_FALSE(window->isVisible());

    window->show();
    // Shown again without its button, the window must ignore the same tap.
    window->setShowCloseButton(false);
    TestDriver::frame();
    TestDriver::tap(20 + 440 - 30, 290 + 220 - 30);
    EXPECT_TRUE(window->isVisible());
    engine::Files::setPackageRoot(".");
}
