#pragma once

#include <filesystem>

/// The world that the build has packed from resources/, for tests that read real files: "res" in it holds
/// what updates bring, "package" what comes with the application. tools/pack/README.md lists the contents.
/// Tests change nothing there; they work on a copy.
inline std::filesystem::path packedWorld() {
    return std::filesystem::read_symlink("/proc/self/exe").parent_path() / "world";
}
