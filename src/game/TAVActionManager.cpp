/*
 * Runs queued actions and tells the running scene before and after each one, if that scene is a
 * listener. `executeAllActions` empties the network queue first, then the other.
 */
#include "game/TAVActionManager.h"

#include <memory>

#include "game/TAVAction.h"
#include "game/TAVActionListener.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

TAVActionManager* TAVActionManager::instance() {
    static auto* manager = new TAVActionManager;  // never destroyed: workers may post until the very end
    return manager;
}

void TAVActionManager::addAction(int type) {
    addAction(new TAVAction(type));
}

void TAVActionManager::executeAllActions() {
    executeAllActionsAtQueue(m_networkQueue);
    executeAllActionsAtQueue(m_queue);
}

void TAVActionManager::executeAllActionsAtQueue(QVQueue<TAVAction*>& queue) {
    // An action that is added to this queue while another runs is still taken in the same pass.
    while (const auto next = queue.take()) {
        // Deletes the action after the second notice, so listeners must not keep the pointer.
        const std::unique_ptr<TAVAction> action(*next);
        notifyActionWillExecute(action.get());
        action->execute();
        notifyActionDidExecute(action.get());
    }
}

TAVAction* TAVActionManager::getFirstAction() {
    return m_queue.take().value_or(nullptr);
}

TAVAction* TAVActionManager::getFirstNetworkAction() {
    return m_networkQueue.take().value_or(nullptr);
}

TAVActionListener* TAVActionManager::getCurrentListener() const {
    // Looked up anew for each notice, as an action may change the scene. Null if the scene isn't a
    // listener.
    return dynamic_cast<TAVActionListener*>(engine::Director::instance()->runningScene());
}

void TAVActionManager::notifyActionWillExecute(TAVAction* action) {
    if (TAVActionListener* listener = getCurrentListener()) listener->actionWillExecute(action);
}

void TAVActionManager::notifyActionDidExecute(TAVAction* action) {
    if (TAVActionListener* listener = getCurrentListener()) listener->actionDidExecute(action);
}
