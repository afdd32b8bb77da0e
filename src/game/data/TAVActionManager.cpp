/*
 * Runs posted actions for the running scene, replies before the rest, and deletes each after its
 * second notice. When a scene change is asked for, a count marks how many actions at the front of
 * the ordinary queue still belong to the old scene. Whatever takes an action from that queue must
 * go through getFirstAction, which keeps the count right.
 */
#include "game/data/TAVActionManager.h"

#include <memory>

#include "game/data/TAVAction.h"
#include "game/data/TAVActionListener.h"
#include "game/data/TAVActionType.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

namespace {

bool isReportOfThePhone(int type) {
    using namespace TAVActionType;
    return type == PlatformLogin || type == PlatformLogout || type == AntiAddiction ||
           type == PackageUnpacked;
}

}  // namespace

TAVActionManager* TAVActionManager::instance() {
    static auto* manager = new TAVActionManager;  // never destroyed: workers may post until the very end
    return manager;
}

void TAVActionManager::addAction(int type) {
    addAction(new TAVAction(type));
}

void TAVActionManager::showToast(const std::string& text) {
    auto* action = new TAVAction(TAVActionType::ShowToast);
    action->text1 = text;
    addAction(action);
}

void TAVActionManager::executeAllActions() {
    executeAllActionsAtQueue(m_networkQueue);
    executeAllActionsAtQueue(m_queue);
}

void TAVActionManager::executeAllActionsAtQueue(QVQueue<TAVAction*>& queue) {
    // The change is checked again before each action, so an action that asks for another scene can
    // stop the loop at once.
    while (const auto action = std::unique_ptr<TAVAction>(takeForRunningScene(queue))) {
        notifyActionWillExecute(action.get());
        action->execute();
        notifyActionDidExecute(action.get());
    }
}

TAVAction* TAVActionManager::takeForRunningScene(QVQueue<TAVAction*>& queue) {
    const bool isReply = &queue == &m_networkQueue;
    // With 3 actions marked and 2 posted later, the old scene gets the 3; then the count is 0 and
    // the others wait.
    const bool isForOldScene = !isReply && m_oldScenesActions > 0;
    if (engine::Director::instance()->isChangeAsked() && !isForOldScene) return nullptr;
    return isReply ? getFirstNetworkAction() : getFirstAction();
}

void TAVActionManager::clear() {
    m_networkQueue.deleteAll();
    // The size is read once because kept reports go back to the end of the same queue; looping
    // until it is empty would never finish with one of them.
    for (size_t left = m_queue.size(); left > 0; --left) {
        std::unique_ptr<TAVAction> action(getFirstAction());
        if (action && isReportOfThePhone(action->type)) addAction(action.release());
    }
}

void TAVActionManager::keepNewActionsForNextScene() {
    m_oldScenesActions = m_queue.size();
}

TAVAction* TAVActionManager::getFirstAction() {
    // Marked actions leave from the front, so each one taken lowers the count until it reaches 0.
    if (m_oldScenesActions > 0) --m_oldScenesActions;
    return m_queue.take().value_or(nullptr);
}

TAVAction* TAVActionManager::getFirstNetworkAction() {
    return m_networkQueue.take().value_or(nullptr);
}

TAVActionListener* TAVActionManager::getCurrentListener() const {
    // Gives null when the running scene isn't a listener; the action is then executed without
    // notices.
    return dynamic_cast<TAVActionListener*>(engine::Director::instance()->runningScene());
}

void TAVActionManager::notifyActionWillExecute(TAVAction* action) {
    if (TAVActionListener* listener = getCurrentListener()) listener->actionWillExecute(action);
}

void TAVActionManager::notifyActionDidExecute(TAVAction* action) {
    if (TAVActionListener* listener = getCurrentListener()) listener->actionDidExecute(action);
}
