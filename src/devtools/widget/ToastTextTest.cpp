/*
 * Shows a short text near the middle of the screen at each press of the title's button. The press
 * picks the text and a duration from 0.5 to 1.5 seconds, then a random shift and a colour. The
 * label goes straight onto the running scene, where it rises and fades.
 */
#include "devtools/widget/ToastTextTest.h"

#include <cstdlib>

#include "engine/util/VisibleRect.h"
#include "platform/engine/action/FadeActions.h"
#include "platform/engine/action/InstantActions.h"
#include "platform/engine/action/MoveActions.h"
#include "platform/engine/action/Sequence.h"
#include "platform/engine/action/Together.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Director.h"

namespace {

/// From 0 up to but not including 1.
float chance() {
    constexpr double kRange = 2147483648.0;
    return static_cast<float>(static_cast<double>(lrand48()) / kRange);
}

// Taking the array by reference lets the compiler deduce COUNT, so the index stays inside it. The
// result refers into the array, which must outlive its use.
template <class Value, size_t COUNT>
const Value& anyOf(const Value (&values)[COUNT]) {
    return values[static_cast<size_t>(lrand48()) % COUNT];
}

void showToastText(const std::string& text, const engine::Point& point, float duration,
                   const engine::Color3& color) {
    constexpr engine::Point kRise{0, 100};
    engine::Scene* scene = engine::Director::instance()->runningScene();
    if (!scene) return;
    engine::Label* label = engine::Label::create(text, "Arial", 30);
    label->setPosition(point);
    label->setColor(color);
    scene->addChild(label);
    label->runAction(engine::MoveTo::create(duration, point + kRise));
    // Runs beside the move and lasts as long. The removal has to stand last in the sequence, or
    // the label would go before it has faded.
    label->runAction(
        engine::Sequence::create({engine::FadeOut::create(duration), engine::RemoveSelf::create()}));
}

void showTextToRandomPoint(const std::string& text, float duration) {
    constexpr float kSpread = 100;
    constexpr engine::Color3 kColors[] = {{255, 0, 0}, {0, 255, 0}, {0, 0, 255}};
    // Taking 0.5 away centres the shift on zero, from -50 to 50 on each axis: a chance of 0.75
    // gives 25.
    const engine::Point shift{(chance() - 0.5F) * kSpread, (chance() - 0.5F) * kSpread};
    showToastText(text, VisibleRect::center() + shift, duration, anyOf(kColors));
}

}  // namespace

void ToastTextTest::onShowClicked(engine::Object* /*sender*/, engine::ControlEvent /*event*/) {
    constexpr const char* kTexts[] = {"Hello World!", "Hello GUI!", "Hello Toast Text!"};
    showTextToRandomPoint(anyOf(kTexts), 0.5F + chance());
}
