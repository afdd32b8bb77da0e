#pragma once

#include <benchmark/benchmark.h>

#include <algorithm>

/// For measurements that are compared with each other: `BENCHMARK(ThisWay)->Apply(compared)`. It adds the
/// best of all runs, which says the most on a busy machine.
inline void compared(benchmark::internal::Benchmark* benchmark) {
    benchmark->Unit(benchmark::kMillisecond)->UseRealTime();
    benchmark->ComputeStatistics(
        "best", [](const std::vector<double>& runs) { return *std::min_element(runs.begin(), runs.end()); });
}
