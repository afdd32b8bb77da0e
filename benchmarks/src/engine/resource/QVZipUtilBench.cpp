/*
 * Builds one zip archive in a temporary folder and times QVZipUtil unpacking it against the unzip
 * command. The archive is made at the first call of archive(), which both benchmarks make before
 * their timed loops, and is removed with its folder at exit. Both unpack into the same subfolder
 * "to".
 */
#include "engine/resource/QVZipUtil.h"

#include <minizip/zip.h>

#include <cstdlib>
#include <filesystem>
#include <random>

#include "benchmarks/support/Compared.h"
#include "benchmarks/support/SilentLog.h"

// Unpacking the game's resources, 40 MB in 400 files, beside the unzip command.

namespace {

constexpr int kFiles = 400;
constexpr int kFileSize = 100'000;

class Archive {
public:
    Archive() {
        std::filesystem::create_directories(folder);
        std::mt19937 random(1);
        zipFile zip = zipOpen64(path.c_str(), APPEND_STATUS_CREATE);
        for (int i = 0; i < kFiles; ++i) {
            std::string bytes(kFileSize, 0);
            // 40 different values need about 5.3 of a byte's 8 bits, which is where the two thirds
            // come from.
            for (char& byte : bytes) byte = static_cast<char>(random() % 40);  // shrinks to two thirds
            const std::string name = "res/" + std::to_string(i);
            zipOpenNewFileInZip64(zip, name.c_str(), nullptr, nullptr, 0, nullptr, 0, nullptr, Z_DEFLATED,
                                  Z_DEFAULT_COMPRESSION, 0);
            zipWriteInFileInZip(zip, bytes.data(), kFileSize);
            zipCloseFileInZip(zip);
        }
        // Writes the central directory, without which the archive can't be opened.
        zipClose(zip, nullptr);
    }
    ~Archive() { std::filesystem::remove_all(folder); }

    // Must stay above path, which is built from it: members are initialised in the order of their
    // declaration.
    const std::string folder = std::filesystem::temp_directory_path() / "QVZipUtilBench/";
    const std::string path = folder + "res.zip";
};

const Archive& archive() {
    static const Archive archive;
    return archive;
}

void UnpackResources(benchmark::State& state) {
    const std::string to = archive().folder + "to/";
    const SilentLog silence;
    for (auto _ : state) QVZipUtil::unzipToFolder(archive().path, to);
    state.SetBytesProcessed(state.iterations() * kFiles * kFileSize);
}

void UnpackResources_unzip(benchmark::State& state) {
    // With -o unzip overwrites without asking; from the second round on the files are already
    // there, and it would wait for an answer.
    const std::string command = "unzip -qq -o " + archive().path + " -d " + archive().folder + "to";
    for (auto _ : state) {
        if (std::system(command.c_str()) != 0) state.SkipWithError("unzip failed");
    }
    state.SetBytesProcessed(state.iterations() * kFiles * kFileSize);
}

}  // namespace

BENCHMARK(UnpackResources)->Apply(compared);
BENCHMARK(UnpackResources_unzip)->Apply(compared);
