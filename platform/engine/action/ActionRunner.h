#pragma once

#include "platform/engine/action/Action.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/NodeTasks.h"

namespace engine {

/// Steps the actions of all nodes on stage, in the order in which they were started. Nodes offer its
/// operations under names of their own; only the director calls `step`.
class ActionRunner {
public:
    static ActionRunner& instance();

    void run(Node* node, Action* action);  ///< An action that still runs starts over.
    void stop(Node* node, Action* action);
    void stopAll(Node* node);
    int count(const Node* node) const;

    /// What starts during the step first runs in the next one. Node and action are kept over the call.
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
