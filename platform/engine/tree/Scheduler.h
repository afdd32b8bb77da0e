#pragma once

#include <functional>
#include <string>

namespace engine {

class Node;

/// Runs the updates and timers of all nodes on stage, in the order in which they were scheduled. Nodes offer
/// its operations under the same names; only the director calls `step`.
class Scheduler {
public:
    static Scheduler& instance();

    void scheduleUpdate(Node* node);
    void unscheduleUpdate(Node* node);
    void schedule(Node* node, const std::string& name, float interval, std::function<void(float)> function);
    void unschedule(Node* node, const std::string& name);
    void unscheduleAll(Node* node);

    /// What is scheduled during the step first runs in the next one. The node being called is kept over its
    /// call.
    void step(float seconds);
};

}  // namespace engine
