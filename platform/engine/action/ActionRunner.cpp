#include "platform/engine/action/ActionRunner.h"

namespace engine {

ActionRunner& ActionRunner::instance() {
    static ActionRunner& runner = *new ActionRunner;  // never destroyed: static destructors still free nodes
    return runner;
}

void ActionRunner::run(Node* node, Action* action) {
    const Ref<Action> kept = action;
    if (const Node* current = action->target()) stopIf(current, [&](Action* a) { return a == action; });
    m_actions.add(node, kept);
    action->startWithTarget(node);
}

template <class Test>
void ActionRunner::stopIf(const Node* node, Test test) {
    std::vector<Ref<Action>> stopped;
    m_actions.removeIf(node, [&](const Ref<Action>& action) {
        if (!test(action.get())) return false;
        stopped.push_back(action);
        return true;
    });
    for (Action* action : stopped) action->stop();
}

void ActionRunner::stop(Node* node, Action* action) {
    stopIf(node, [action](const Action* running) { return running == action; });
}

void ActionRunner::stopByTag(Node* node, int tag) {
    stopIf(node, [tag](const Action* running) { return running->tag() == tag; });
}

void ActionRunner::stopAll(Node* node) {
    stopIf(node, [](const Action*) { return true; });
}

int ActionRunner::count(const Node* node) const {
    return m_actions.countIf(node, [](const Action*) { return true; });
}

void ActionRunner::step(float seconds) {
    m_actions.run([this, seconds](auto& entry) {
        Action* action = entry.task;
        action->step(seconds);
        if (entry.node && action->isDone()) stop(entry.node, action);
    });
}

}  // namespace engine
