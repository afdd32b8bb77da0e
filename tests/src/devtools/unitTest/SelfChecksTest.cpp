#include <gmock/gmock.h>

#include <array>
#include <cstdio>
#include <fstream>
#include <regex>

#include "services/Services.h"
#include "tests/PackedWorld.h"
#include "tests/support/TemporaryFolder.h"

namespace fs = std::filesystem;

namespace {

int countChecksInSources() {
    const std::regex check(R"(^\s*TEST(_FIXTURE)?\()");
    int count = 0;
    for (const fs::path& path : fs::recursive_directory_iterator("src/devtools/unitTest")) {
        std::ifstream source(path);
        for (std::string line; std::getline(source, line);) count += std::regex_search(line, check);
    }
    return count;
}

}  // namespace

/// The program as `./play --run runAllTests` starts it: resources in the application, servers beside it.
TEST(SelfChecks, AllPassWithRealResourcesAndServers) {
    const services::Services services({.world = packedWorld()});
    const TemporaryFolder folder;
    std::string version;
    std::ifstream(packedWorld() / "res/.version") >> version;

    // First the sanitizer's library, or the program doesn't start. The other one lets the Java VM and the
    // checks share their signals, as in ./play.
    const std::string command =
        "export TAV_CHECK_RES_URL=" + services.checkResUrl() + " TAV_REGION_URL=" + services.regionUrl() +
        " TAV_NOTICE_URL=" + services.noticeUrl() +
        "; LD_PRELOAD=\"$(g++ -print-file-name=libasan.so) "
        "$(echo /usr/lib/jvm/java-17-openjdk-*/lib/libjsig.so)\" " +
        (packedWorld().parent_path() / "tav").string() + " --headless --run runAllTests --folder " +
        folder.path() + " --answer getResVersionCode=" + version + " 2>&1";
    std::string output;
    FILE* program = popen(command.c_str(), "r");
    ASSERT_TRUE(program);
    std::array<char, 4096> part;
    while (const size_t length = std::fread(part.data(), 1, part.size(), program))
        output.append(part.data(), length);
    EXPECT_EQ(pclose(program), 0) << output;
    EXPECT_THAT(output,
                testing::HasSubstr("Success: " + std::to_string(countChecksInSources()) + " tests passed"));
}
