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
/// While one runs its NPC stands still, and nobody else speaks. What it shows is opened by actions,
/// over the map; views, answers of the server and the end of a fight complete the current event.
class TAVGameEventManager : public QVEventSystemListener {
public:
    static TAVGameEventManager* instance();
    ~TAVGameEventManager() override;

    /// Who lets the player see each event, and completes it. Not owned; for all characters.
    static void setTeller(StoryTeller* teller) { s_teller = teller; }

    void init();  ///< Asks the own player from now on whether he meets conditions.
    void setModel(CModel* model) { m_checker.setModel(model); }  ///< The same for somebody else.

    void triggerEvent(CNPC* npc);                ///< Begins his story, unless one runs.
    bool isEventStarted() const;                 ///< A story runs.
    bool isEventFinished() const;                ///< The last one has come to its end.
    bool isWaitingForBattle() const;             ///< It goes on when the fight is over.
    bool isTelling() const;                      ///< A story runs, or a page of one is due or covers the map.
    CNPC* getEventNPC() const { return m_npc; }  ///< Whose story runs; null while there is none.
    QVGameEvent* getCurrentEvent() const;
    void completeEvent(QVGameEvent* event);  ///< Goes on to what follows.
    void resetEventSystem();                 ///< Ends the story.

    void modelHasLeft(CModel* model);  ///< The map: a story ends with its NPC.
    void answerIsLost();               ///< A story that may wait for it ends.
    void notifyMissionRespone();       ///< The server has done what the story has asked for.
    void notifyMissionRespone(int32_t missionID, int op);  ///< 0 for any mission; a TAVMsgMission::Op.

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
