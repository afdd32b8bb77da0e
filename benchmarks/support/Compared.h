#pragma once

#include <benchmark/benchmark.h>

#include <algorithm>

/// For measurements that stand beside each other: `BENCHMARK(ThisWay)->Apply(compared)`. The best of all runs
/// tells the most on a machine that has other things to do.
inline void compared(benchmark::internal::Benchmark* benchmark) {
    benchmark->Unit(benchmark::kMillisecond)->UseRealTime();
    benchmark->ComputeStatistics(
        "best", [](const std::vector<double>& runs) { return *std::min_element(runs.begin(), runs.end()); });
}
