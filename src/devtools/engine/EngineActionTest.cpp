/*
 * Offers a menu in which nearly every entry runs one engine action on a fresh button. runs() pairs
 * an entry's name with a function that makes the action; on a press it calls showTestNode() and
 * starts the new action on the node it returns. The helpers at the top build the sequences that
 * are too long for the menu's table.
 */
#include "devtools/engine/EngineActionTest.h"

#include "engine/util/VisibleRect.h"
#include "game/view/widget/Buttons.h"
#include "platform/engine/action/EaseActions.h"
#include "platform/engine/action/FadeActions.h"
#include "platform/engine/action/MoveActions.h"
#include "platform/engine/action/Repeat.h"
#include "platform/engine/action/ScaleActions.h"
#include "platform/engine/action/Sequence.h"

using engine::Sequence;

namespace {

// As an offset this is 100 to the right and 150 up. testMoveTo uses the same pair as a place on
// the layer.
constexpr engine::Point kWay{100, 150};

// One second there and two seconds back, so a run takes three. The two offsets cancel out, which
// leaves the button where it started.
engine::Action* thereAndBackSoftly() {
    constexpr float kRate = 2;
    return Sequence::create({engine::EaseInOut::create(engine::MoveBy::create(1, kWay), kRate),
                             engine::EaseInOut::create(engine::MoveBy::create(2, -kWay), kRate)});
}

// The way back must be the exact negative of the way there, or the button would drift a little
// further with each round.
engine::Action* thereAndBackForever() {
    return engine::RepeatForever::create(
        Sequence::create({engine::MoveBy::create(1, kWay), engine::MoveBy::create(1, -kWay)}));
}

// Shrinks to 92 % and grows back in half a second a round. ScaleTo names absolute sizes, so rounds
// don't add up.
engine::Action* pulse() {
    return engine::RepeatForever::create(
        Sequence::create({engine::ScaleTo::create(0.25F, 0.92F), engine::ScaleTo::create(0.25F, 1)}));
}

}  // namespace

EngineActionTest::EngineActionTest() {
    createDisplayLayer();
    createTestMenu({
        {"testNode", [this] { showTestNode(); }},
        runs("testMove", [] { return engine::MoveBy::create(1, kWay); }),
        runs("testMoveTo", [] { return engine::MoveTo::create(1, kWay); }),
        runs("testJump", [] { return engine::JumpBy::create(1, kWay, 50, 3); }),
        runs("testBezier", [] { return engine::BezierBy::create(1, {}); }),
        runs("testScale", [] { return engine::ScaleBy::create(1, 1.5F); }),
        runs("testFiniteTime", thereAndBackSoftly),
        runs("testEaseBounce", thereAndBackSoftly),
        runs("testRepeat", thereAndBackForever),
        runs("testFade",
             [] {
                 // Takes three seconds and ends with the button faded out.
                 return Sequence::create({engine::FadeIn::create(1), engine::FadeOut::create(2)});
             }),
        runs("testRepeatScale", pulse),
    });
    setMenuPosition(-35, 50);  // out of the button's way
    setMenuHeight(550);        // so that all of them show
}

BaseTest::SubTest EngineActionTest::runs(const std::string& entry,
                                         const std::function<engine::Action*()>& createAction) {
    // The lambda keeps its own copy of createAction, as the reference is gone by the time of a
    // press. Each press calls it again, so that no action object is shared between two nodes.
    return {entry, [this, createAction] { showTestNode()->runAction(createAction()); }};
}

/// A new one each time: the last action may have left it anywhere, enlarged or faded.
engine::Node* EngineActionTest::showTestNode() {
    engine::Node* node = Buttons::createButton("Test", TAVTextSize::Large, {100, 50}, nullptr, {});
    node->setPosition(VisibleRect::center());
    addChildToDisplay(node);
    return node;
}
