#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/base/Weak.h"

class QVChecker;
class QVConditionGroup;
class QVDataBlock;

/// An event in the story of an NPC. Its children are the events that can follow it.
///
/// When an event starts, the conditions of its children decide which of them are open. A QVEventSystem visits
/// the open children in order, each with everything below it. The trees belong to the definitions of the
/// NPCs, and every run uses the same tree.
class QVGameEvent : public engine::Object {
public:
    enum Type : int16_t {
        Root = 1,
        Dialog = 2,
        Switch = 3,
        MultiChoice = 4,
        Battle = 5,
        JumpMap = 6,
        Shop = 7,
        Mission = 8,
        Break = 9,
        Skip = 10,
        Group = 11,
        Dungeon = 12,
        Rename = 13,
        Download = 14,
    };
    enum State : int8_t { NotCompleted = 1, Completed = 3 };
    static constexpr int NO_NEXT_EVENT = 999;

    ~QVGameEvent() override;

    Type getType() const { return m_type; }
    const char* getTypeName() const { return m_typeName; }  ///< The name of the class.
    std::string infoSimple() const;                         ///< For the log.

    int getID() const { return m_id; }  ///< 0 for events from files.
    void setID(int id) { m_id = id; }
    /// The text for the event in a list of choices.
    virtual std::string getTitle() const { return m_title; }
    void setTitle(const std::string& title) { m_title = title; }
    QVConditionGroup* getConditionGroup() const { return m_conditionGroup; }  ///< Null: always open.
    void setConditionGroup(QVConditionGroup* group);
    virtual void readData(QVDataBlock& /*in*/) {}  ///< Reads the fields that only this type has.

    // The tree

    /// False for a terminal node, which can't have children. With an unknown index, the child comes last.
    bool addEvent(QVGameEvent* child, int index = -1);
    QVGameEvent* getParent() const { return m_parent; }
    int getSubEventCount() const { return static_cast<int>(m_subEvents.size()); }
    QVGameEvent* getSubEvent(int index) const;             ///< Or null.
    virtual bool isTerminalNode() const { return false; }  ///< The story ends with this event.

    // Searches through this event and all events below it. A parent comes before its children

    std::vector<QVGameEvent*> getEventsOfType(Type type);
    bool hasShopEvent() { return !getEventsOfType(Shop).empty(); }
    QVGameEvent* getBattleEvent();  ///< The first one, or null.
    static QVGameEvent* findGameEventWithID(QVGameEvent* event, int id);

    // A run

    void reset();                               ///< Marks it and everything below it as open and not visited.
    virtual void evaluate(QVChecker* checker);  ///< Finds out whether it is open. Without a checker it is.
    void evaluateSubEvents(QVChecker* checker);
    virtual void preExecute() {}  ///< Called when it starts, after its children have been evaluated.
    bool isValid() const { return m_isValid; }  ///< Open.
    void setValid(bool isValid) { m_isValid = isValid; }
    void setOneSubEventValid(int index);  ///< Opens this child and closes the others; -1 closes all.
    QVGameEvent* getNextEvent();          ///< Goes on to the next open child; null after the last one.
    /// NO_NEXT_EVENT, or an index behind the last child, when none is left.
    int getNextValidateEventIndex() const;
    State getState() const { return m_state; }
    void setState(State state) { m_state = state; }
    int getEventNPCID() const { return m_eventNPCID; }  ///< The NPC whose story runs.
    void setEventNPCID(int npcID) { m_eventNPCID = npcID; }

protected:
    QVGameEvent(Type type, const char* typeName);

private:
    Type m_type;
    const char* m_typeName;
    int m_id = 0;
    std::string m_title;
    engine::Ref<QVConditionGroup> m_conditionGroup;
    engine::Weak<QVGameEvent> m_parent;
    std::vector<engine::Ref<QVGameEvent>> m_subEvents;

    bool m_isValid = true;
    State m_state = NotCompleted;
    int m_cursor = -1;  // the child visited last
    int m_eventNPCID = 0;
};
