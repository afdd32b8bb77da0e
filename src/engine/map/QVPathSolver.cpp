/*
 * Runs the A* search over numbered states. `Solve` takes the most promising entry from the heap,
 * settles it and opens its neighbours, until the end is settled or the heap is empty; the
 * `previous` links then give the path backwards. States carry the number of their search, so
 * raising `m_search` discards old results without clearing them.
 */
#include "engine/map/QVPathSolver.h"

#include <algorithm>
#include <limits>

namespace {

constexpr float kImpassable = std::numeric_limits<float>::max();

/// Of two ways with the same estimated total, the one that has already come further is followed first.
constexpr auto isWorse = [](const auto& a, const auto& b) {
    // The standard heap functions put the greatest element in front, so ranking the worse one
    // lower brings the best to the front.
    return a.total != b.total ? a.total > b.total : a.cost < b.cost;
};

}  // namespace

QVPathSolver::State& QVPathSolver::at(int state) {
    const auto index = static_cast<size_t>(state);
    // Growing moves the states, so a reference from here must not be used after a later call that
    // may grow the vector.
    if (index >= m_states.size()) m_states.resize(std::max(index + 1, m_states.size() * 2));
    return m_states[index];
}

void QVPathSolver::open(int state, int previous, float cost, int end) {
    at(state) = {m_search, previous, cost, false};
    m_open.push_back({cost + m_graph->LeastCostEstimate(state, end), cost, state});
    std::push_heap(m_open.begin(), m_open.end(), isWorse);
}

QVPathSolver::Result QVPathSolver::Solve(int start, int end, std::vector<int>& path, float& cost) {
    path.clear();
    cost = 0;
    if (start == end) return START_END_SAME;

    ++m_search;
    m_open.clear();
    open(start, start, 0, end);
    while (!m_open.empty()) {
        std::pop_heap(m_open.begin(), m_open.end(), isWorse);
        const Open next = m_open.back();
        m_open.pop_back();
        State& state = at(next.state);
        // A state reopened at cost 4 still has its old entry of cost 5 in the heap; this drops it.
        if (state.isDone || next.cost > state.cost) continue;  // a better way came here meanwhile
        state.isDone = true;
        // Stops when the end is taken out, not when it is first found, since a cheaper way may
        // turn up in between.
        if (next.state == end) break;

        m_neighbours.clear();
        m_graph->AdjacentCost(next.state, m_neighbours);
        for (const auto& [neighbour, step] : m_neighbours) {
            if (step == kImpassable) continue;
            const State& known = at(neighbour);
            const float way = next.cost + step;
            if (known.search != m_search || way < known.cost) open(neighbour, next.state, way, end);
        }
    }

    const State& last = at(end);
    if (last.search != m_search || !last.isDone) return NO_SOLUTION;
    cost = last.cost;
    for (int state = end; state != start; state = at(state).previous) path.push_back(state);
    path.push_back(start);
    std::reverse(path.begin(), path.end());
    return SOLVED;
}
