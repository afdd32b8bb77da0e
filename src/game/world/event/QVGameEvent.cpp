/*
 * Holds the event tree and the state that a run leaves in it. reset opens all events and puts the
 * cursors before the first child; evaluateSubEvents then closes the children whose conditions
 * fail, and getNextEvent steps through those that are open. The searches go through the tree depth
 * first, a parent before its children.
 */
#include "game/world/event/QVGameEvent.h"

#include "game/world/condition/QVChecker.h"
#include "platform/engine/base/Log.h"

QVGameEvent::QVGameEvent(Type type, const char* typeName) : m_type(type), m_typeName(typeName) {}

QVGameEvent::~QVGameEvent() = default;

std::string QVGameEvent::infoSimple() const {
    return std::string(m_typeName) + ": id=" + std::to_string(m_id) + " title=" + getTitle();
}

void QVGameEvent::setConditionGroup(QVConditionGroup* group) {
    m_conditionGroup = group;
}

// ---- The tree

bool QVGameEvent::addEvent(QVGameEvent* child, int index) {
    if (isTerminalNode()) return false;
    // The child must not be null. An index outside the list appends: with three children, 1
    // inserts before the second, while 3 or -1 adds at the end.
    child->m_parent = this;
    m_subEvents.insert(getSubEvent(index) ? m_subEvents.begin() + index : m_subEvents.end(), child);
    return true;
}

QVGameEvent* QVGameEvent::getSubEvent(int index) const {
    return index >= 0 && index < getSubEventCount() ? m_subEvents[static_cast<size_t>(index)].get() : nullptr;
}

std::vector<QVGameEvent*> QVGameEvent::getEventsOfType(Type type) {
    std::vector<QVGameEvent*> events;
    if (m_type == type) events.push_back(this);
    for (QVGameEvent* child : m_subEvents) {
        const std::vector<QVGameEvent*> below = child->getEventsOfType(type);
        events.insert(events.end(), below.begin(), below.end());
    }
    return events;
}

QVGameEvent* QVGameEvent::getBattleEvent() {
    const std::vector<QVGameEvent*> battles = getEventsOfType(Battle);
    // The list has the order of the tree, so this is the first battle in it, possibly this event
    // itself.
    return battles.empty() ? nullptr : battles.front();
}

QVGameEvent* QVGameEvent::findGameEventWithID(QVGameEvent* event, int id) {
    // A null event comes back as null. If several events share an id, the first in depth-first
    // order wins.
    if (!event || event->m_id == id) return event;
    for (QVGameEvent* child : event->m_subEvents) {
        if (QVGameEvent* found = findGameEventWithID(child, id)) return found;
    }
    return nullptr;
}

// ---- A run

void QVGameEvent::reset() {
    m_isValid = true;
    m_state = NotCompleted;
    // One before the first child, because the search starts at m_cursor + 1.
    m_cursor = -1;
    for (QVGameEvent* child : m_subEvents) child->reset();
}

void QVGameEvent::evaluate(QVChecker* checker) {
    m_isValid = !checker || checker->isSatisfy(m_conditionGroup);
}

void QVGameEvent::evaluateSubEvents(QVChecker* checker) {
    // Without a checker the flags stay as they are, so a choice made by setOneSubEventValid is
    // kept. With one, they are all judged anew.
    if (!checker) return;
    for (QVGameEvent* child : m_subEvents) {
        child->m_eventNPCID = m_eventNPCID;
        child->evaluate(checker);
    }
}

void QVGameEvent::setOneSubEventValid(int index) {
    engine::log("setOneSubEventValid start");
    // An index outside the list closes all children. QVEventSystem evaluates the children before
    // it calls the listener, so a choice made in eventStarted isn't overwritten by that step.
    for (int i = 0; i < getSubEventCount(); ++i) getSubEvent(i)->setValid(i == index);
    engine::log("setOneSubEventValid end");
}

QVGameEvent* QVGameEvent::getNextEvent() {
    if (m_subEvents.empty()) return nullptr;
    // Each call moves the cursor on, so calling this just to look would skip an event.
    // getNextValidateEventIndex looks without moving it.
    m_cursor = getNextValidateEventIndex();
    return getSubEvent(m_cursor);
}

int QVGameEvent::getNextValidateEventIndex() const {
    if (m_subEvents.empty()) return NO_NEXT_EVENT;
    const int first = m_cursor + 1;
    // After the last child the index equals the count or lies beyond it, and getSubEvent turns
    // that into null.
    if (first >= getSubEventCount()) return first;
    // Closed children are passed over: with the cursor at 0, child 1 closed and child 2 open, the
    // result is 2.
    for (int i = first; i < getSubEventCount(); ++i) {
        if (getSubEvent(i)->isValid()) return i;
    }
    return NO_NEXT_EVENT;
}
