#pragma once

#include <string>

#include "engine/util/QVQueue.h"

class TAVAction;
class TAVActionListener;

/// Brings work from other threads to the main thread: they post actions, and the running scene executes them
/// once a frame. Decoded replies have a queue of their own, which goes first.
///
/// Nothing is lost when the scene changes. Once another scene is asked for, the old one still gets the
/// actions that have been posted before. Later actions wait until the new scene is running. All replies wait,
/// too: the new scene may have asked for them while it was being built.
class TAVActionManager {
public:
    static TAVActionManager* instance();

    // From any thread. The queue owns the action.
    void addAction(TAVAction* action) { m_queue.push(action); }
    void addAction(int type);
    void addNetworkAction(TAVAction* action) { m_networkQueue.push(action); }
    void showToast(const std::string& text);  ///< For classes that can't use views.

    /// On the main thread. An action that is posted to a queue while that queue is executed still runs in
    /// this call.
    void executeAllActions();
    void clear();                       ///< Deletes all but the phone's reports, which count for any player.
    void keepNewActionsForNextScene();  ///< The running scene calls it when another one is asked for.

    bool hasAction() const { return !m_queue.isEmpty(); }
    bool hasNetworkAction() const { return !m_networkQueue.isEmpty(); }
    TAVAction* getFirstAction();  ///< Takes it out; the caller deletes it. Null when there is none.
    TAVAction* getFirstNetworkAction();

    TAVActionListener* getCurrentListener() const;  ///< The running scene, if it listens.
    void notifyActionWillExecute(TAVAction* action);
    void notifyActionDidExecute(TAVAction* action);

private:
    void executeAllActionsAtQueue(QVQueue<TAVAction*>& queue);
    /// Null when nothing is left for that scene.
    TAVAction* takeForRunningScene(QVQueue<TAVAction*>& queue);

    QVQueue<TAVAction*> m_queue;
    QVQueue<TAVAction*> m_networkQueue;
    size_t m_oldScenesActions = 0;  // at the front of the queue
};
