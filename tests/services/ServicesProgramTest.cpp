/*
 * Runs the program of the services from shell scripts, in the way of ./play, and checks the
 * addresses it prints, that it ends with its parent, and that games sharing a world share one
 * server until the last is gone. Scripts report a port, and the tests try to connect to it. As
 * processes start and end in their own time, such changes are waited for with comesTrue.
 */
#include <cstdio>
#include <fstream>
#include <memory>

#include "tests/PackedWorld.h"
#include "tests/support/Patience.h"
#include "tests/support/TemporaryFolder.h"

namespace {

/// What the script prints. It fails the test when the shell does.
std::string runShell(const std::string& script, const std::string& argument) {
    const TemporaryFolder folder;
    FILE* shell = popen(("bash " + folder.write("script", script) + " " + argument).c_str(), "r");
    // Everything is read before pclose, which waits for the shell: a shell blocked on a full pipe
    // would never end. The folder with the script is still there until then.
    std::string output;
    for (int letter = 0; (letter = std::fgetc(shell)) != EOF;) output += static_cast<char>(letter);
    EXPECT_EQ(pclose(shell), 0);
    return output;
}

bool isListening(const std::string& port) {
    // Bash opens a connection for this path. When that fails, the `if` turns it into no output and
    // the status 0, which runShell insists on.
    return runShell("if true 2> /dev/null <> /dev/tcp/127.0.0.1/$1; then echo yes; fi", port) == "yes\n";
}

/// As ./play does it, in the folder of the programs.
constexpr const char* kPlay = R"(set -eu
while read -r address && [ -n "$address" ]; do export "${address?}"; done < <(
    exec "$1/tav_services" --end-with-parent --sources resources --world "$1/world"
)
port=${TAV_REGION_URL#http://127.0.0.1:}
port=${port%/e/h}
[ "$TAV_CHECK_RES_URL" = "http://127.0.0.1:$port/res/check" ]
[ "$TAV_NOTICE_URL" = "http://127.0.0.1:$port/notice.html" ]
exec 3<> "/dev/tcp/127.0.0.1/$port"
printf 'GET /notice.html HTTP/1.1\r\n\r\n' >&3
grep --quiet 'HTTP/1.1 200' <&3
printf '%s' "$port"
)";

TEST(ServicesProgram, GivesItsAddressesAndEndsWithItsParent) {
    // With `set -eu` a failed check in the script gives a status other than 0, which runShell
    // reports. `exec` puts the program in the place of the subshell, so that it ends after the
    // script's shell does, though not in the same instant.
    const std::string port = runShell(kPlay, packedWorld().parent_path());
    EXPECT_TRUE(comesTrue([&] { return !isListening(port); }));
}

/// A player at ./play, until this is gone.
class PlayedGame {
public:
    PlayedGame() {
        // The port is written under another name and then moved, so the file is complete as soon
        // as it exists. The last `read` keeps the shell alive until its input is closed.
        const std::string script = m_folder.write("script", R"(set -eu
            while read -r address && [ -n "$address" ]; do export "${address?}"; done < <(
                exec "$1/tav_services" --share --end-with-parent --sources resources --world "$1/world"
            )
            printf '%s' "${TAV_REGION_URL//[^0-9]/ }" > "$2.new"
            mv "$2.new" "$2"
            read -r || true)");
        const std::string programs = packedWorld().parent_path();
        m_shell = popen(("bash " + script + " " + programs + " " + portFile()).c_str(), "w");
        EXPECT_TRUE(comesTrue([&] { return std::filesystem::exists(portFile()); }));
    }
    // Closes the shell's input, which ends its `read`, and waits for it to end. The folder goes
    // only after that.
    ~PlayedGame() { pclose(m_shell); }

    std::string port() const {
        std::ifstream words(portFile());
        // The script has turned all but digits into blanks, as in "127 0 0 1" and then the port,
        // so the last word is the port.
        std::string word;
        while (words >> word) continue;
        return word;
    }

private:
    std::string portFile() const { return m_folder.path("port"); }

    const TemporaryFolder m_folder;
    FILE* m_shell = nullptr;
};

TEST(ServicesProgram, ServesAllPlayersOfAWorldUntilTheLastHasEnded) {
    auto first = std::make_unique<PlayedGame>();
    auto second = std::make_unique<PlayedGame>();
    const std::string port = first->port();
    EXPECT_EQ(second->port(), port);

    // The game that came first goes, yet the second keeps the server alive, so a third still finds
    // it at the same port.
    first.reset();
    const PlayedGame third;
    EXPECT_EQ(third.port(), port);
    second.reset();
    EXPECT_TRUE(isListening(port));
}

}  // namespace
