#pragma once

#include <functional>
#include <string>

#include "platform/engine/tree/NodeTasks.h"

namespace engine {

/// Runs the updates and timers of all nodes on stage, in the order in which they were scheduled. Callers use
/// the functions of Node with the same names; only the director calls `step`.
class Scheduler {
public:
    static Scheduler& instance();

    void scheduleUpdate(Node* node);
    void unscheduleUpdate(Node* node);
    void schedule(Node* node, const std::string& name, float interval, std::function<void(float)> function);
    void unschedule(Node* node, const std::string& name);
    void unscheduleAll(Node* node);

    /// A function that is scheduled during this call first runs in the next one. Each node is kept while its
    /// function runs.
    void step(float seconds);

private:
    /// A timer, or the node's `update` where there is no function.
    struct Schedule {
        std::string name;
        double interval = 0;  // double: with float, sixty frames could add up to less than a second
        std::function<void(float)> function;
        double waited = 0;
    };

    Scheduler() = default;

    static void call(NodeTasks<Schedule>::Entry& entry, float seconds);

    NodeTasks<Schedule> m_schedules;
};

}  // namespace engine
