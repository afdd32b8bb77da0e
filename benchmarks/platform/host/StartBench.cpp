#include <cstdlib>
#include <filesystem>

#include "benchmarks/support/Compared.h"
#include "platform/engine/base/Files.h"

// The program from its start to its first picture, and to its end right after it, beside one that opens a
// window and shows nothing. Goal: at most a second more.

namespace {

void run(benchmark::State& state, const std::string& program) {
    const std::string command = engine::Files::programFolder() + program + " > /dev/null 2>&1";
    for (auto _ : state) {
        if (std::system(command.c_str()) != 0) state.SkipWithError("the program failed");
    }
}

void StartToFirstPicture(benchmark::State& state) {
    const std::string folder = std::filesystem::temp_directory_path() / "StartBench";
    run(state, "tav --headless --frames 1 --folder " + folder);
    std::filesystem::remove_all(folder);
}

void StartToFirstPicture_emptyWindow(benchmark::State& state) {
    run(state, "empty_window");
}

}  // namespace

BENCHMARK(StartToFirstPicture)->Apply(compared);
BENCHMARK(StartToFirstPicture_emptyWindow)->Apply(compared);
