#pragma once

class CModel;
class CNPC;
class QVGameEvent;

/// Lets the stories of the NPCs happen.
class TAVGameEventManager {
public:
    static TAVGameEventManager* instance();

    void init();  ///< Asks the own player from now on whether he meets conditions.
    void clean();
    void modelHasLeft(CModel* model);  ///< The map: a story ends with its NPC.
    bool isEventStarted();             ///< A story runs.
    bool isWaitingForBattle();         ///< It goes on when the fight is over.
    void triggerEvent(CNPC* npc);      ///< Begins his story.

    void resetEventSystem();
    void notifyMissionRespone();  ///< The server has answered what the story waits for.
    QVGameEvent* getCurrentEvent();
    CNPC* getEventNPC();  ///< Whose story runs; null while there is none.
    void completeEvent(QVGameEvent* event);
};
