#pragma once

#include <cstdint>

#include "game/world/condition/CModelChecker.h"
#include "game/world/event/QVEventSystemListener.h"
#include "platform/engine/base/Ref.h"

class CNPC;
class QVGameEvent;
class StoryTeller;

/// Lets the stories of the NPCs happen, one at a time.
///
/// While a story runs, its NPC stands still, and no other story can begin. The StoryTeller opens its windows
/// over the map. The current event is completed by a view, by an answer of the server, or by the end of a
/// fight.
class TAVGameEventManager : public QVEventSystemListener {
public:
    static TAVGameEventManager* instance();
    ~TAVGameEventManager() override;

    /// The teller shows each event to the player, and completes it. Not owned. All characters use the same
    /// one.
    static void setTeller(StoryTeller* teller) { s_teller = teller; }

    void init();  ///< From now on, conditions are checked for the own player.
    void setModel(CModel* model) { m_checker.setModel(model); }  ///< The same for another model.

    void triggerEvent(CNPC* npc);     ///< Begins his story, unless one runs.
    bool isEventStarted() const;      ///< A story runs.
    bool isEventFinished() const;     ///< The last story has ended.
    bool isWaitingForBattle() const;  ///< The story goes on when the fight is over.
    bool isTelling() const;           ///< A story runs, or an animation of one is due or covers the map.
    CNPC* getEventNPC() const { return m_npc; }  ///< Whose story runs; null while there is none.
    QVGameEvent* getCurrentEvent() const;
    void completeEvent(QVGameEvent* event);  ///< Goes on to what follows.
    void resetEventSystem();                 ///< Ends the story.

    void modelHasLeft(CModel* model);  ///< Ends the story of an NPC who has left the map.
    void notifyMissionRespone();       ///< The server has done what the story has asked for.
    /// Mission 0 means any mission. `op` is a TAVMsgMission::Op.
    void notifyMissionRespone(int32_t missionID, int op);

    void eventStarted(QVEventSystem* system, QVGameEvent* event) override;
    void eventEnded(QVEventSystem* system) override;

private:
    friend class OwnCharacter;
    TAVGameEventManager();

    engine::Ref<QVEventSystem> m_eventSystem;
    engine::Ref<CNPC> m_npc;
    CModelChecker m_checker;
    inline static StoryTeller* s_teller = nullptr;
};
