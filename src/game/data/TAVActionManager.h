#pragma once

#include <string>

#include "engine/util/QVQueue.h"

class TAVAction;
class TAVActionListener;

/// Where results of other threads reach the game: they post actions, the running scene carries them out once
/// a frame. Decoded replies have a queue of their own, which goes first.
///
/// Nothing is lost when the scene changes. Once another scene is asked for, the old one still gets the
/// actions that have been posted before. Later ones wait until the new scene has come in, and so do all
/// replies: they may answer what it has asked while it was being built.
class TAVActionManager {
public:
    static TAVActionManager* instance();

    // From any thread. The queue owns the action.
    void addAction(TAVAction* action) { m_queue.push(action); }
    void addAction(int type);
    void addNetworkAction(TAVAction* action) { m_networkQueue.push(action); }
    void showToast(const std::string& text);  ///< For those who know no views.

    /// On the main thread. What a handler posts to the queue being drained still runs in this call.
    void executeAllActions();
    void clear();                       ///< All but what the phone reports, whoever plays.
    void keepNewActionsForNextScene();  ///< For the running scene to call when another one is asked for.

    bool hasAction() const { return !m_queue.isEmpty(); }
    bool hasNetworkAction() const { return !m_networkQueue.isEmpty(); }
    TAVAction* getFirstAction();  ///< Takes it out, for the caller to delete; null when there is none.
    TAVAction* getFirstNetworkAction();

    TAVActionListener* getCurrentListener() const;  ///< The running scene, if it listens.
    void notifyActionWillExecute(TAVAction* action);
    void notifyActionDidExecute(TAVAction* action);

private:
    void executeAllActionsAtQueue(QVQueue<TAVAction*>& queue);
    TAVAction* takeForRunningScene(QVQueue<TAVAction*>& queue);  ///< Null when nothing is left for it.

    QVQueue<TAVAction*> m_queue;
    QVQueue<TAVAction*> m_networkQueue;
    size_t m_oldScenesActions = 0;  // at the front of the queue
};
