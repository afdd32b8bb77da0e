/*
 * Walks through a tree of events and reports each one to the listener. startEvent prepares an
 * event and announces it; the run then waits until completeEvent marks it as completed and moves
 * on. A terminal event, stop() or the lack of a next event leads to endEvent. The root has to be
 * set before start(), and the checker too if conditions shall count.
 */
#include "game/world/event/QVEventSystem.h"

#include "game/world/event/QVEventSystemListener.h"
#include "platform/engine/base/Log.h"

using engine::log;

void QVEventSystem::setRootEvent(QVGameEvent* root) {
    m_rootEvent = root;
    m_currentEvent = root;
    if (root) root->reset();
}

void QVEventSystem::start() {
    if (!m_currentEvent) {
        log("QVEventSystem::start, event is null");
        return;
    }
    if (!m_listener) {
        log("QVEventSystem::start, listener is null");
        return;
    }
    log("QVEventSystem::start, currentEvent=%i state=%i", m_currentEvent->getType(),
        m_currentEvent->getState());
    m_isStopped = false;
    startEvent(m_currentEvent);
}

void QVEventSystem::startEvent(QVGameEvent* event) {
    event->setEventNPCID(m_eventNPCID);
    // The children are judged now, when their parent starts, and not when their turn comes. The
    // root's own conditions aren't checked in a run.
    event->evaluateSubEvents(m_checker);
    event->preExecute();
    // This stays the last step: the listener may complete the event inside the call, and then the
    // next event has already started when it returns.
    if (m_listener) m_listener->eventStarted(this, event);
}

void QVEventSystem::completeEvent(QVGameEvent* event) {
    if (!event) {
        log("QVEventSystem::completeEvent, event is null");
        return;
    }
    event->setState(QVGameEvent::Completed);
    if (event->isTerminalNode()) stop();
    if (m_isStopped) return;

    m_currentEvent = getNextEvent(event);
    if (m_currentEvent) {
        startEvent(m_currentEvent);
    } else {
        endEvent();
        log("completeEvent!");
    }
}

/// The next open child of this event. Without one, the next open event beside it, or beside one of its
/// parents.
QVGameEvent* QVEventSystem::getNextEvent(QVGameEvent* event) {
    // Climbing works because each event remembers its last child. If A has the children a1 and a2
    // and stands before B, all open, the order is A, a1, a2, B.
    for (QVGameEvent* place = event; place; place = place->getParent()) {
        if (QVGameEvent* next = place->getNextEvent()) return next;
    }
    return nullptr;
}

void QVEventSystem::stop() {
    // Set before the listener hears of the end, so a completeEvent called from eventEnded doesn't
    // start another event.
    m_isStopped = true;
    endEvent();
}

void QVEventSystem::endEvent() {
    if (m_isFinished) return;
    // Set before the call, so that a stop() from inside eventEnded doesn't report the end twice.
    // Nothing sets it back: an object serves for one run.
    m_isFinished = true;
    if (m_listener) m_listener->eventEnded(this);
}

std::string QVEventSystem::info() const {
    return std::string(m_isFinished ? "current event finished\n" : "current event not yet finished\n") +
           (m_currentEvent ? "" : "current event is null\n");
}
