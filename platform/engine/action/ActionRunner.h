#pragma once

#include "platform/engine/action/Action.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/NodeTasks.h"

namespace engine {

/// Steps the actions of all nodes on stage, in the order in which they were started. Callers use the
/// functions of Node; only the director calls `step`.
class ActionRunner {
public:
    static ActionRunner& instance();

    void run(Node* node, Action* action);  ///< An action that still runs starts over.
    void stop(Node* node, Action* action);
    void stopAll(Node* node);
    int count(const Node* node) const;

    /// An action that is started during this call takes its first step in the next one. Each node and action
    /// is kept while the action runs.
    void step(float seconds);

private:
    ActionRunner() = default;

    struct Running {
        Ref<Action> action;
        bool hasStepped = false;
    };

    template <class Test>
    void stopIf(const Node* node, Test test);

    NodeTasks<Running> m_actions;
};

}  // namespace engine
