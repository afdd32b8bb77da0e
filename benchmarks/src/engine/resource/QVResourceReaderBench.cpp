/*
 * Writes an index and a data file for five big files into a temporary folder, then times
 * QVResourceReader fetching their resources by name, against bare pread calls at known offsets.
 * The files and the shuffled request list are built once, at the first call of bigFiles(), and
 * shared by both benchmarks until the program exits. Both walk the list in the same order, so they
 * ask for the same bytes.
 */
#include "engine/resource/QVResourceReader.h"

#include <fcntl.h>
#include <unistd.h>

#include <filesystem>
#include <fstream>
#include <numeric>
#include <random>

#include "benchmarks/support/Compared.h"
#include "engine/util/QVDataUtil.h"
#include "engine/util/QVStringUtil.h"

// 10,000 resources out of 5 big files, as a scene full of sprites asks for them, beside `pread` on the same
// bytes. Goal: at most 1.5 times its time.

namespace {

constexpr int kResources = 10'000;
constexpr int kBigFiles = 5;
// The header is two ints, 0 and the record count. A record is three: the hash of the name, the
// offset and the size.
constexpr int kHeaderBytes = 8, kRecordBytes = 12;

struct Resource {
    std::string name;
    int bigFile;
    int offset;
    int size;  // 500 bytes to 20 KB
};

class BigFiles {
public:
    BigFiles() {
        std::filesystem::create_directories(folder);
        std::mt19937 random(1);
        for (int bigFile = 0; bigFile < kBigFiles; ++bigFile) write(bigFile, random);
        std::shuffle(resources.begin(), resources.end(), random);
    }
    ~BigFiles() { std::filesystem::remove_all(folder); }

    std::string dataPath(int bigFile) const { return folder + std::to_string(bigFile); }

    // The trailing slash matters: dataPath() appends the number straight to this string.
    const std::string folder = std::filesystem::temp_directory_path() / "QVResourceReaderBench/";
    std::vector<Resource> resources;

private:
    void write(int bigFile, std::mt19937& random) {
        constexpr int kCount = kResources / kBigFiles;
        std::vector<uint8_t> index(kHeaderBytes + kCount * kRecordBytes);
        uint8_t* out = QVDataUtil::writeInt(kCount, QVDataUtil::writeInt(0, index.data()));
        int offset = 0;
        for (int i = 0; i < kCount; ++i) {
            // Each big file gets its own range of 2,000 numbers, so no name comes twice: file 1
            // with i = 5 gives fra/312005.fra.
            const std::string name = "fra/" + std::to_string(310'000 + bigFile * kCount + i) + ".fra";
            const int size = 500 + static_cast<int>(random() % 19'500);
            out = QVDataUtil::writeInt(QVStringUtil::getJavaHashCode(name.c_str()), out);
            // The inner call runs first, so the offset lies before the size in the record.
            out = QVDataUtil::writeInt(size, QVDataUtil::writeInt(offset, out));
            resources.push_back({name, bigFile, offset, size});
            offset += size;
        }
        // The temporary stream closes at the end of the statement, so the index is written out
        // before a reader opens it.
        std::ofstream(dataPath(bigFile) + ".idx").write(reinterpret_cast<char*>(index.data()), index.size());
        std::ofstream(dataPath(bigFile)) << std::string(offset, 'x');
    }
};

const BigFiles& bigFiles() {
    static const BigFiles files;
    return files;
}

int64_t totalBytes() {
    const auto add = [](int64_t sum, const Resource& resource) { return sum + resource.size; };
    return std::accumulate(bigFiles().resources.begin(), bigFiles().resources.end(), int64_t{0}, add);
}

void Read10000Resources(benchmark::State& state) {
    QVResourceReader reader;
    reader.ToBigFileMode(bigFiles().folder);
    for (auto _ : state) {
        for (const Resource& resource : bigFiles().resources) {
            size_t length = 0;
            benchmark::DoNotOptimize(reader.read(resource.name, length));
            // Runs after each read and inside the timed loop, so its cost counts towards the
            // reader.
            reader.cleanup();
        }
    }
    state.SetBytesProcessed(state.iterations() * totalBytes());
}

void Read10000Resources_pread(benchmark::State& state) {
    std::vector<int> files;
    for (int i = 0; i < kBigFiles; ++i) files.push_back(open(bigFiles().dataPath(i).c_str(), O_RDONLY));
    for (auto _ : state) {
        for (const Resource& resource : bigFiles().resources) {
            // Plain new[] leaves the bytes unset; make_unique would zero them first and add that
            // to the time.
            const std::unique_ptr<unsigned char[]> bytes(new unsigned char[resource.size]);
            if (pread(files[resource.bigFile], bytes.get(), resource.size, resource.offset) != resource.size)
                state.SkipWithError("pread failed");
        }
    }
    for (const int file : files) close(file);
    state.SetBytesProcessed(state.iterations() * totalBytes());
}

}  // namespace

BENCHMARK(Read10000Resources)->Apply(compared);
BENCHMARK(Read10000Resources_pread)->Apply(compared);
