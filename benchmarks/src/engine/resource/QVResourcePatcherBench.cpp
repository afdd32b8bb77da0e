#include "engine/resource/QVResourcePatcher.h"

#include <cstdlib>
#include <filesystem>
#include <fstream>

#include "benchmarks/support/Compared.h"
#include "engine/resource/QVFileUtil.h"
#include "tests/support/WireBytes.h"

// The checksums of all installed files, which every start of the game waits for, beside one thread of md5sum
// on the same files. Goal: at least 0.8 of its speed.

namespace {

constexpr int kFiles = 2000;
constexpr int kFileSize = 100'000;

/// 200 MB in 2,000 files, with the list of their checksums.
class InstalledFiles {
public:
    InstalledFiles() {
        std::filesystem::create_directories(path);
        WireBytes list = WireBytes().i32(kFiles);
        for (int i = 0; i < kFiles; ++i) {
            const std::string name = std::to_string(i) + ".png";
            std::ofstream(path + name) << std::string(kFileSize, static_cast<char>(i));
            list.text(name).text(QVFileUtil::getMD5((path + name).c_str()));
        }
        std::ofstream(path + ".flist") << list.string();
    }
    ~InstalledFiles() { std::filesystem::remove_all(path); }

    const std::string path = std::filesystem::temp_directory_path() / "installed-files/";
};

const std::string& installedFiles() {
    static const InstalledFiles files;
    return files.path;
}

void VerifyInstalledFiles(benchmark::State& state) {
    const std::string& folder = installedFiles();
    for (auto _ : state) {
        if (QVResourcePatcher::verifyAllResFile(folder) != 0) state.SkipWithError("a file differs");
    }
    state.SetBytesProcessed(state.iterations() * kFiles * kFileSize);
}

void VerifyInstalledFiles_md5sum(benchmark::State& state) {
    const std::string command = "cd " + installedFiles() + " && md5sum *.png > /dev/null";
    for (auto _ : state) {
        if (std::system(command.c_str()) != 0) state.SkipWithError("md5sum failed");
    }
    state.SetBytesProcessed(state.iterations() * kFiles * kFileSize);
}

}  // namespace

BENCHMARK(VerifyInstalledFiles)->Apply(compared);
BENCHMARK(VerifyInstalledFiles_md5sum)->Apply(compared);
