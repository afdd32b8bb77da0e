/*
 * Runs the built program as a separate process and judges it by its exit code and its output.
 * Program::run builds a shell command, reads all output through a pipe and returns both in an
 * Outcome. The tests cover a full run with a screenshot, a run without Java, and options that must
 * be refused.
 */
#include <gmock/gmock.h>
#include <sys/wait.h>

#include <array>
#include <cstdio>

#include "platform/engine/base/Files.h"
#include "platform/engine/draw/Image.h"
#include "tests/support/TemporaryFolder.h"

using namespace engine;
using testing::HasSubstr;

namespace {

struct Outcome {
    int exitCode = -1;
    std::string output;
};

/// The program as `./play` starts it, off screen and in a folder of its own.
class Program : public testing::Test {
protected:
    Outcome run(const std::string& options) const {
        // The temporary folder keeps runs apart from each other's files. Joining the error stream
        // to the output lets the tests find complaints in the one string that the pipe delivers.
        const std::string command =
            Files::programFolder() + "tav --headless --folder " + m_folder.path() + " " + options + " 2>&1";
        Outcome outcome;
        FILE* output = popen(command.c_str(), "r");
        std::array<char, 4096> part;
        // Reads until the end of the stream before pclose waits for the process, as a program that
        // fills the pipe would otherwise block. The length is passed on because the buffer is not
        // terminated.
        while (const size_t length = std::fread(part.data(), 1, part.size(), output))
            outcome.output.append(part.data(), length);
        // pclose returns a wait status; the macro takes the exit code out of it.
        outcome.exitCode = WEXITSTATUS(pclose(output));
        return outcome;
    }

    const TemporaryFolder m_folder;
};

}  // namespace

TEST_F(Program, CarriesTheGameThroughItsLifeAndEndsCleanly) {
    const std::string file = m_folder.path("screen.png");
    const Outcome outcome = run("--frames 200 --size 360x600 --screenshot 100:" + file);
    EXPECT_EQ(outcome.exitCode, 0) << outcome.output;
    // Demands an order: the line ending in application_init, then any number of whole lines, then
    // the one that ends in applicationDidFinishLaunching.
    EXPECT_THAT(outcome.output, testing::ContainsRegex("application_init\n(.*\n)*"
                                                       ".*::applicationDidFinishLaunching\n"));
    Image screen;
    ASSERT_TRUE(screen.load(file));
    EXPECT_EQ(screen.width(), 360);
    EXPECT_EQ(screen.height(), 600);
}

TEST_F(Program, RunsWithoutJava) {
    const Outcome outcome = run("--no-java --frames 10");
    EXPECT_EQ(outcome.exitCode, 0) << outcome.output;
}

TEST_F(Program, SaysWhatItCantDo) {
    // Exit code 2 goes with options that are unknown or have a missing or bad value, 1 with well
    // formed ones that turn out to be impossible to carry out.
    const struct {
        const char* options;
        const char* complaint;
        int exitCode;
    } cases[] = {
        {"--colour", "--colour", 2},
        {"--size 480", "'480' is no value for --size", 2},
        {"--frames", "'' is no value for --frames", 2},
        {"--log loud", "'loud' is no value for --log", 2},
        {"--answer getServerTyp=1", "getServerTyp", 1},
        {"--no-java --run nothing", "nothing", 1},
        {"--no-java --frames 2 --screenshot 1:/nowhere/a.png", "/nowhere/a.png", 1},
    };
    for (const auto& [options, complaint, exitCode] : cases) {
        const Outcome outcome = run(options);
        EXPECT_EQ(outcome.exitCode, exitCode) << options << "\n" << outcome.output;
        EXPECT_THAT(outcome.output, HasSubstr(complaint)) << options;
    }
}
