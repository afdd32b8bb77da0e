/*
 * Keeps node updates and named timers in one task list, so both run in the order in which they
 * were added. An entry without a function stands for the node's update, so a timer must bring one.
 * Stepping passes the frame's seconds to entries whose node is on stage; other timers gain no
 * time.
 */
#include "platform/engine/tree/Scheduler.h"

namespace engine {

Scheduler& Scheduler::instance() {
    static Scheduler& scheduler = *new Scheduler;  // never destroyed: static destructors still free nodes
    return scheduler;
}

void Scheduler::scheduleUpdate(Node* node) {
    const auto isUpdate = [](const Schedule& schedule) { return !schedule.function; };
    if (m_schedules.countIf(node, isUpdate) == 0) m_schedules.add(node, {});
}

void Scheduler::unscheduleUpdate(Node* node) {
    m_schedules.removeIf(node, [](const Schedule& schedule) { return !schedule.function; });
}

void Scheduler::schedule(Node* node, const std::string& name, float interval,
                         std::function<void(float)> function) {
    if (!function) return;
    const auto isSame = [&name](const Schedule& schedule) {
        return schedule.function && schedule.name == name;
    };
    // A name already in use for this node keeps its old interval and function.
    if (m_schedules.countIf(node, isSame) == 0) {
        m_schedules.add(node, {name, interval, std::move(function)});
    }
}

void Scheduler::unschedule(Node* node, const std::string& name) {
    m_schedules.removeIf(
        node, [&name](const Schedule& schedule) { return schedule.function && schedule.name == name; });
}

void Scheduler::unscheduleAll(Node* node) {
    m_schedules.removeIf(node, [](const Schedule&) { return true; });
}

void Scheduler::step(float seconds) {
    m_schedules.run([seconds](auto& entry) { call(entry, seconds); });
}

void Scheduler::call(NodeTasks<Schedule>::Entry& entry, float seconds) {
    Schedule& schedule = entry.task;
    if (!schedule.function) {
        entry.node->update(seconds);
    } else if (schedule.interval <= 0) {
        schedule.function(seconds);
    } else {
        schedule.waited += seconds;
        // With an interval of 0.5, a step of 1.2 seconds calls twice and leaves 0.2 waiting. The
        // function may unschedule its timer or take the node off stage, so this is checked before
        // each call.
        while (schedule.waited >= schedule.interval && entry.isActive()) {
            schedule.waited -= schedule.interval;
            schedule.function(static_cast<float>(schedule.interval));
        }
    }
}

}  // namespace engine
