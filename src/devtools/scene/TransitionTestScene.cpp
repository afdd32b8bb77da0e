/*
 * Builds a scene whose menu changes the scene in three ways: by a plain replacement, by a
 * replacement with the next transition of a table, or by a PushScene on top. Both replacements
 * make a new scene of this class, so the test can go on for as long as wanted.
 */
#include "devtools/scene/TransitionTestScene.h"

#include <iterator>

#include "devtools/navigator/QVTestManager.h"
#include "devtools/scene/PushScene.h"
#include "devtools/scene/TextMenu.h"
#include "devtools/widget/RandomColors.h"
#include "engine/util/QVMathUtil.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/GradientLayer.h"
#include "platform/engine/tree/MovingTransitions.h"
#include "platform/engine/tree/PictureTransitions.h"

using engine::Director;
using engine::Scene;

namespace {

// Gives the transitions one common signature, so that they fit into a table of function pointers.
// The result is itself a scene, which leads to the given one within a second.
template <class Transition>
Scene* to(Scene* scene) {
    constexpr float kSeconds = 1;
    return Transition::create(kSeconds, scene);
}

// ShrinkGrow is here twice, so a round of seven presses shows six different transitions.
constexpr Scene* (*kTransitions[])(Scene*) = {
    to<engine::CrossFade>,  to<engine::TileTurnOff>, to<engine::ShrinkGrow>, to<engine::SlideFromLeft>,
    to<engine::RotateZoom>, to<engine::ShrinkGrow>,  to<engine::PageTurn>,
};

// Kept outside the class, as each scene is replaced and couldn't carry the position on.
size_t nextTransition = 0;  // goes on when the developer comes back

}  // namespace

TransitionTestScene* TransitionTestScene::create() {
    return engine::autoreleased(new TransitionTestScene);
}

TransitionTestScene::TransitionTestScene() {
    engine::Menu* menu = TextMenu::create(
        this,
        {
            {"Replace Scene", [](engine::Object*) { Director::instance()->replaceScene(create()); }},
            {"Replace with transition", [](engine::Object*) { replaceWithTransition(); }},
            {"Push Scene", [](engine::Object*) { Director::instance()->pushScene(PushScene::create()); }},
        });
    for (engine::Node* item : menu->children()) {
        engine::Color3 color;
        QVMathUtil::fillRandomColor(color);
        item->setColor(color);
    }
    engine::ColorLayer* ground = RandomColors::createGradient();
    ground->addChild(menu);
    addChild(ground);
    QVTestManager::instance()->addNavigationBar(this, false);
}

void TransitionTestScene::replaceWithTransition() {
    Director::instance()->replaceScene(kTransitions[nextTransition](create()));
    // From the last index, 6, it goes to (6 + 1) % 7 = 0.
    nextTransition = (nextTransition + 1) % std::size(kTransitions);
}
