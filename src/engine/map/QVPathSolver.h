#pragma once

#include <cstdint>
#include <utility>
#include <vector>

/// Finds the cheapest way through a graph, by the A* search. States are numbers from 0 upward, without wide
/// gaps.
///
/// It keeps its memory between searches: after the first ones it allocates nothing.
class QVPathSolver {
public:
    /// The graph to search.
    class Graph {
    public:
        virtual ~Graph() = default;
        virtual float LeastCostEstimate(int from, int to) = 0;
        /// Adds the neighbours of `state`, each with the cost of the step to it.
        virtual void AdjacentCost(int state, std::vector<std::pair<int, float>>& neighbours) = 0;
    };

    enum Result { SOLVED = 0, NO_SOLUTION = 1, START_END_SAME = 2 };

    explicit QVPathSolver(Graph* graph) : m_graph(graph) {}

    /// The path lists every state from the start to the end; it is empty unless solved.
    Result Solve(int start, int end, std::vector<int>& path, float& cost);

private:
    struct State {
        uint32_t search = 0;  // the last search that came here; it set the other fields
        int previous = 0;
        float cost = 0;  // from the start
        bool isDone = false;
    };
    struct Open {
        float total;  // the cost so far and the estimate of the rest
        float cost;
        int state;
    };

    State& at(int state);
    void open(int state, int previous, float cost, int end);

    Graph* m_graph;
    uint32_t m_search = 0;
    std::vector<State> m_states;
    std::vector<Open> m_open;  // a heap, the least total first
    std::vector<std::pair<int, float>> m_neighbours;
};
