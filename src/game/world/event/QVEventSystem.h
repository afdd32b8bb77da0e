#pragma once

#include <string>

#include "game/world/event/QVGameEvent.h"

class QVChecker;
class QVEventSystemListener;

/// Runs the story of an NPC once: event after event, until an event ends the story or no event is left.
///
///     auto story = engine::adopt(new QVEventSystem);
///     story->setConditionChecker(checker);
///     story->setListener(listener);
///     story->setRootEvent(npc->getGameEvent());
///     story->start();
class QVEventSystem : public engine::Object {
public:
    // Not owned: both must live longer than the run.
    /// Without a checker, all events are open.
    void setConditionChecker(QVChecker* checker) { m_checker = checker; }
    QVChecker* getConditionChecker() const { return m_checker; }
    void setListener(QVEventSystemListener* listener) { m_listener = listener; }
    QVEventSystemListener* getListener() const { return m_listener; }

    /// Also resets the states that an earlier run has left in the tree.
    void setRootEvent(QVGameEvent* root);
    void setEventNPCID(int npcID) { m_eventNPCID = npcID; }

    void start();
    void completeEvent(QVGameEvent* event);  ///< Goes on to the next one.
    void stop();

    QVGameEvent* getCurrentEvent() const { return m_currentEvent; }  ///< Null when none is left.
    bool isFinished() const { return m_isFinished; }
    std::string info() const;

private:
    void startEvent(QVGameEvent* event);
    void endEvent();
    static QVGameEvent* getNextEvent(QVGameEvent* event);

    QVChecker* m_checker = nullptr;
    QVEventSystemListener* m_listener = nullptr;
    engine::Ref<QVGameEvent> m_rootEvent;   // keeps the tree
    QVGameEvent* m_currentEvent = nullptr;  // in this tree
    int m_eventNPCID = 0;
    bool m_isStopped = false;
    bool m_isFinished = false;
};
