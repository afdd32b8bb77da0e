#pragma once

#include "game/view/widget/Effects.h"
#include "platform/engine/action/Action.h"
#include "platform/engine/tree/Node.h"

/// Whether a node pulses, to draw the eye, however often it is said. The pulse is its user object.
inline void setPulsing(engine::Node* node, bool pulses) {
    if (!node) return;
    auto* pulse = dynamic_cast<engine::Action*>(node->userObject());
    const bool isPulsing = pulse && pulse->target();
    if (pulses == isPulsing) return;
    if (isPulsing) node->stopAction(pulse);
    node->setScale(1);
    node->setUserObject(pulses ? Effects::createScaleAction(node) : nullptr);
}
