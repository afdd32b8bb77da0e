#pragma once

#include <algorithm>
#include <iterator>
#include <list>
#include <unordered_map>
#include <vector>

#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Node.h"

namespace engine {

/// The tasks that a frame runs for nodes, in the order in which they were added: schedules in one list,
/// actions in another. Tasks may be added and removed during a run. The list doesn't keep the nodes, so a
/// node removes its tasks before it goes.
template <class Task>
class NodeTasks {
public:
    struct Entry {
        Node* node;  ///< Null once the task was removed: a removed task lives on until its call returns.
        Task task;
        unsigned addedInRun;

        bool isActive() const { return node && node->isOnStage(); }
    };

    void add(Node* node, Task task) {
        m_entries.push_back({node, std::move(task), m_run});
        m_ofNode[node].push_back(std::prev(m_entries.end()));
    }

    template <class Test>
    void removeIf(const Node* node, Test test) {
        const auto found = m_ofNode.find(node);
        if (found == m_ofNode.end()) return;
        Entries removed;  // destroyed last: objects that the tasks held may remove more tasks
        std::erase_if(found->second, [&](Position entry) {
            if (!test(entry->task)) return false;
            entry->node = nullptr;
            if (entry == m_next) ++m_next;
            Entries& target = entry == m_running ? m_finished : removed;
            target.splice(target.end(), m_entries, entry);
            return true;
        });
        if (found->second.empty()) m_ofNode.erase(found);
    }

    template <class Test>
    int countIf(const Node* node, Test test) const {
        const auto found = m_ofNode.find(node);
        if (found == m_ofNode.end()) return 0;
        const auto matches = [&](Position entry) { return test(entry->task); };
        return static_cast<int>(std::count_if(found->second.begin(), found->second.end(), matches));
    }

    /// Calls `function(Entry&)` for each task whose node is on stage. A task that is added meanwhile waits
    /// for the next run. The node is kept during the call.
    template <class Function>
    void run(Function function) {
        ++m_run;
        m_next = m_entries.begin();
        while (m_next != m_entries.end() && m_next->addedInRun != m_run) {
            m_running = m_next++;
            if (!m_running->isActive()) continue;
            const Ref<Node> kept = m_running->node;
            function(*m_running);
            m_running = m_entries.end();
            Entries().swap(m_finished);
        }
        m_running = m_next = m_entries.end();
    }

private:
    using Entries = std::list<Entry>;
    using Position = typename Entries::iterator;

    Entries m_entries;
    Entries m_finished;  // removed in the middle of its own call
    std::unordered_map<const Node*, std::vector<Position>> m_ofNode;
    Position m_next = m_entries.end();
    Position m_running = m_entries.end();
    unsigned m_run = 0;
};

}  // namespace engine
