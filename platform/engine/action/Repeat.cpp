/*
 * Runs one part over and over; the count in m_left, not the duration, decides when it is done.
 * Time left over from one round goes into the next.
 */
#include "platform/engine/action/Repeat.h"

#include <limits>

#include "platform/engine/tree/Node.h"

namespace engine {

Repeat* Repeat::create(IntervalAction* action, int times) {
    Repeat* repeat = make(0);
    repeat->setUp(action, times);
    return repeat;
}

RepeatForever* RepeatForever::create(IntervalAction* action) {
    RepeatForever* repeat = make(0);
    repeat->setUp(action, std::numeric_limits<int>::max());
    return repeat;
}

void Repeat::setUp(IntervalAction* action, int times) {
    // Without an action m_times stays 0, so the repeat is done at once and advance never reads
    // m_parts[0].
    if (!action) return;
    setParts({action});
    m_times = times;
    initWithDuration(action->duration() * static_cast<float>(times));
}

void Repeat::startWithTarget(Node* target) {
    CompositeAction::startWithTarget(target);
    m_left = m_times;
    for (IntervalAction* part : m_parts) part->startWithTarget(target);
}

void Repeat::advance(float seconds) {
    const Ref<Node> node = target();
    const unsigned run = m_run;
    while (m_left > 0) {
        IntervalAction* part = m_parts[0];
        part->step(seconds);
        if (run != m_run || !part->isDone()) return;
        seconds = part->spareTime();
        stopPart(part);
        --m_left;
        if (m_left == 0 || !target()) return;
        part->startWithTarget(node);
        // A part without a duration uses up no time, so going on here would run all remaining
        // rounds in one frame.
        if (part->duration() == 0) return;
    }
}

}  // namespace engine
