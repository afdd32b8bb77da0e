#pragma once

namespace engine {

class Action;
class Node;

/// Steps the actions of all nodes on stage, in the order in which they were started. Nodes offer its
/// operations under names of their own; only the director calls `step`.
class ActionRunner {
public:
    static ActionRunner& instance();

    void run(Node* node, Action* action);
    void stop(Node* node, Action* action);
    void stopByTag(Node* node, int tag);
    void stopAll(Node* node);
    int count(const Node* node) const;

    /// What starts during the step first runs in the next one. Node and action are kept over the call.
    void step(float seconds);
};

}  // namespace engine
