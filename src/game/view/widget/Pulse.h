#pragma once

#include "game/view/widget/Effects.h"
#include "platform/engine/action/Action.h"
#include "platform/engine/tree/Node.h"

/// Starts or stops the pulsing of a node, which draws attention to it. Repeated calls change nothing. The
/// pulse is kept as the node's user object.
inline void setPulsing(engine::Node* node, bool pulses) {
    if (!node) return;
    auto* pulse = dynamic_cast<engine::Action*>(node->userObject());
    const bool isPulsing = pulse && pulse->target();
    if (pulses == isPulsing) return;
    if (isPulsing) node->stopAction(pulse);
    node->setScale(1);
    node->setUserObject(pulses ? Effects::createScaleAction(node) : nullptr);
}
