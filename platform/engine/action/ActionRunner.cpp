/*
 * Keeps the running actions of all nodes in one list and steps them. An action that is done leaves
 * through the same stop that callers use, so its target is cleared on either way out.
 */
#include "platform/engine/action/ActionRunner.h"

namespace engine {

ActionRunner& ActionRunner::instance() {
    static ActionRunner& runner = *new ActionRunner;  // never destroyed: static destructors still free nodes
    return runner;
}

void ActionRunner::run(Node* node, Action* action) {
    // Stopping the action below drops the list's reference, which may be the last one.
    const Ref<Action> kept = action;
    if (Node* current = action->target()) stop(current, action);
    m_actions.add(node, {kept});
    action->startWithTarget(node);
}

template <class Test>
void ActionRunner::stopIf(const Node* node, Test test) {
    std::vector<Ref<Action>> stopped;
    m_actions.removeIf(node, [&](const Running& running) {
        if (!test(running.action.get())) return false;
        stopped.push_back(running.action);
        return true;
    });
    // Runs after the removal, since stop is virtual and must not meet a list that is half changed.
    // The references collected above keep the actions alive until here.
    for (Action* action : stopped) action->stop();
}

void ActionRunner::stop(Node* node, Action* action) {
    stopIf(node, [action](const Action* running) { return running == action; });
}

void ActionRunner::stopAll(Node* node) {
    stopIf(node, [](const Action*) { return true; });
}

int ActionRunner::count(const Node* node) const {
    return m_actions.countIf(node, [](const Running&) { return true; });
}

void ActionRunner::step(float seconds) {
    m_actions.run([this, seconds](auto& entry) {
        Running& running = entry.task;
        running.action->step(running.hasStepped ? seconds : 0);
        running.hasStepped = true;
        if (entry.node && running.action->isDone()) stop(entry.node, running.action);
    });
}

}  // namespace engine
