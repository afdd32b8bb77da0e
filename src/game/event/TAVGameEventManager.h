#pragma once

class QVGameEvent;

/// Lets the stories of the NPCs happen.
class TAVGameEventManager {
public:
    static TAVGameEventManager* instance();

    void resetEventSystem();
    void notifyMissionRespone();  ///< The server has answered what the story waits for.
    QVGameEvent* getCurrentEvent();
    void completeEvent(QVGameEvent* event);
};
