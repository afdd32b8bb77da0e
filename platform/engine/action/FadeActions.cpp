/*
 * Changes a node's opacity between two values, which are settled when the action starts.
 */
#include "platform/engine/action/FadeActions.h"

#include <cmath>

#include "platform/engine/tree/Node.h"

namespace engine {

FadeTo* FadeTo::create(float seconds, uint8_t opacity) {
    FadeTo* action = make(seconds);
    action->m_opacity.to = opacity;
    return action;
}

void FadeTo::startWithTarget(Node* target) {
    IntervalAction::startWithTarget(target);
    // Read at the start, not in create, because earlier actions in a sequence may still change it.
    m_opacity.from = target->opacity();
}

void FadeTo::update(float progress) {
    // Rounds to the nearest step; the cast alone would turn 254.9 into 254.
    target()->setOpacity(static_cast<uint8_t>(std::lround(m_opacity.at(progress))));
}

IntervalAction* FadeIn::reverse() const {
    return FadeOut::create(duration());
}

void FadeIn::startWithTarget(Node* target) {
    IntervalAction::startWithTarget(target);
    // Calls IntervalAction's start above, not FadeTo's, so the node's present opacity plays no
    // part.
    m_opacity = {0, 255};
}

void FadeOut::startWithTarget(Node* target) {
    IntervalAction::startWithTarget(target);
    m_opacity = {255, 0};
}

}  // namespace engine
