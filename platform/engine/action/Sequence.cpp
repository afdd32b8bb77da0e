/*
 * Runs its parts in order, with m_current as the index of the one that runs. When a part ends, its
 * spare seconds go to the next: a part of 0.3 seconds that is stepped by 0.5 leaves 0.2. An empty
 * sequence is done at once.
 */
#include "platform/engine/action/Sequence.h"

#include <algorithm>

#include "platform/engine/tree/Node.h"

namespace engine {

Sequence* Sequence::create(const Parts& actions) {
    float duration = 0;
    for (const IntervalAction* action : actions) duration += action ? action->duration() : 0;
    Sequence* sequence = make(duration);
    sequence->setParts(actions);
    return sequence;
}

IntervalAction* Sequence::reverse() const {
    auto* reversed = static_cast<Sequence*>(CompositeAction::reverse());
    if (reversed) std::reverse(reversed->m_parts.begin(), reversed->m_parts.end());
    return reversed;
}

void Sequence::startWithTarget(Node* target) {
    CompositeAction::startWithTarget(target);
    m_current = 0;
    if (!m_parts.empty()) m_parts[0]->startWithTarget(target);
}

void Sequence::advance(float seconds) {
    const Ref<Node> node = target();
    const unsigned run = m_run;
    while (m_current < m_parts.size()) {
        IntervalAction* part = m_parts[m_current];
        part->step(seconds);
        // A step that changes m_run ends this loop before it touches m_current or the parts again.
        if (run != m_run || !part->isDone()) return;
        seconds = part->spareTime();
        stopPart(part);
        ++m_current;
        if (m_current == m_parts.size() || !mayRun(m_parts[m_current])) return;
        m_parts[m_current]->startWithTarget(node);
    }
}

}  // namespace engine
