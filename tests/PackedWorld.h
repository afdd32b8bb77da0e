#pragma once

#include <filesystem>

/// The folder of the world that the build has packed from resources/, for tests that read real files. Its
/// folder "res" has what updates bring, and "package" what comes with the application: see
/// tools/pack/README.md. Tests may not change anything there: they work on a copy.
inline std::filesystem::path packedWorld() {
    return std::filesystem::read_symlink("/proc/self/exe").parent_path() / "world";
}
