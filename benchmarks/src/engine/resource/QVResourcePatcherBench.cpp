#include "engine/resource/QVResourcePatcher.h"

#include <cstdlib>
#include <filesystem>
#include <fstream>

#include "benchmarks/support/Compared.h"
#include "engine/resource/QVFileUtil.h"

// The checksums of all installed files, which every start of the game waits for, beside one thread of md5sum
// on the same files. Goal: at least 0.8 of its speed.

namespace {

constexpr int kFiles = 2000;
constexpr int kFileSize = 100'000;

std::string bigEndian(int value, int bytes) {
    std::string text;
    for (int shift = (bytes - 1) * 8; shift >= 0; shift -= 8) text += static_cast<char>(value >> shift);
    return text;
}

std::string shortText(const std::string& text) {
    return bigEndian(static_cast<int>(text.size()), 2) + text;
}

/// 200 MB in 2,000 files, with the list of their checksums.
class InstalledFiles {
public:
    InstalledFiles() {
        std::filesystem::create_directories(path);
        std::string list = bigEndian(kFiles, 4);
        for (int i = 0; i < kFiles; ++i) {
            const std::string name = std::to_string(i) + ".png";
            std::ofstream(path + name) << std::string(kFileSize, static_cast<char>(i));
            list += shortText(name) + shortText(QVFileUtil::getMD5((path + name).c_str()));
        }
        std::ofstream(path + ".flist") << list;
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
