/*
 * Steps its unfinished parts side by side with the same seconds and stops each one as soon as it
 * is done.
 */
#include "platform/engine/action/Together.h"

#include <algorithm>

#include "platform/engine/tree/Node.h"

namespace engine {

Together* Together::create(const Parts& actions) {
    float duration = 0;
    for (const IntervalAction* action : actions) {
        // The longest part sets the duration: 0.2 and 0.5 give 0.5, and null entries count for
        // nothing.
        if (action) duration = std::max(duration, action->duration());
    }
    Together* together = make(duration);
    together->setParts(actions);
    return together;
}

void Together::startWithTarget(Node* target) {
    CompositeAction::startWithTarget(target);
    for (IntervalAction* part : m_parts) part->startWithTarget(target);
}

bool Together::isDone() const {
    // True for no parts at all, so an empty action ends at once.
    return std::all_of(m_parts.begin(), m_parts.end(),
                       [](const IntervalAction* part) { return part->isDone(); });
}

void Together::advance(float seconds) {
    const Ref<Node> node = target();
    const unsigned run = m_run;
    for (IntervalAction* part : m_parts) {
        if (part->isDone() || !mayRun(part)) continue;
        if (!part->target()) part->startWithTarget(node);  // a part before it has removed the node
        part->step(seconds);
        // After a change of m_run the part is neither checked nor stopped here.
        if (run != m_run) return;
        if (part->isDone()) stopPart(part);
    }
}

}  // namespace engine
