#include <signal.h>
#include <sys/prctl.h>

#include <cstdio>
#include <cstdlib>
#include <exception>
#include <functional>
#include <map>
#include <string>

#include "services/Services.h"

using services::Services;

namespace {

constexpr const char* kHelp =
    R"(Usage: tav_services --sources FOLDER --world FOLDER [OPTION]...
Runs the game's servers on this machine, for this machine: login, game, updates, announcement.

  --sources FOLDER    the sources of the world: resources/
  --world FOLDER      the world packed from them: build/PRESET/bin/world
  --players FILE      keeps the players there; otherwise they are gone at the end
  --web-port N        for HTTP; any free port otherwise
  --game-port N       for the game
  --end-with-parent   ends when the process that has started it does, not only with a signal

It prints what the client's environment needs, one NAME=VALUE a line, and then an empty line.
)";

uint16_t readPort(const std::string& text) {
    const unsigned long port = std::stoul(text);
    if (port > UINT16_MAX) throw std::out_of_range(text);
    return static_cast<uint16_t>(port);
}

struct Options {
    Services::Settings settings;
    bool endsWithParent = false;
};

bool readOptions(int argc, char** argv, Options& options) {
    using Read = std::function<void(const char*)>;
    const std::map<std::string, Read> known = {
        {"--sources", [&](const char* value) { options.settings.sources = value; }},
        {"--world", [&](const char* value) { options.settings.world = value; }},
        {"--players", [&](const char* value) { options.settings.players = value; }},
        {"--web-port", [&](const char* value) { options.settings.webPort = readPort(value); }},
        {"--game-port", [&](const char* value) { options.settings.gamePort = readPort(value); }},
    };
    try {
        for (int i = 1; i < argc; i++) {
            if (argv[i] == std::string("--end-with-parent"))
                options.endsWithParent = true;
            else if (i + 1 < argc)
                known.at(argv[i])(argv[i + 1]), i++;
            else
                return false;
        }
    } catch (const std::logic_error&) {
        return false;
    }
    return !options.settings.sources.empty() && !options.settings.world.empty();
}

/// Blocks the signals that end a program, so that they wait for sigwait.
sigset_t blockSignals() {
    sigset_t signals;
    sigemptyset(&signals);
    for (const int signal : {SIGINT, SIGTERM, SIGHUP}) sigaddset(&signals, signal);
    sigprocmask(SIG_BLOCK, &signals, nullptr);
    return signals;
}

void printEnvironment(const Services& services) {
    std::printf("TAV_CHECK_RES_URL=%s\nTAV_REGION_URL=%s\nTAV_NOTICE_URL=%s\n\n",
                services.checkResUrl().c_str(), services.regionUrl().c_str(), services.noticeUrl().c_str());
    std::fflush(stdout);
}

}  // namespace

int main(int argc, char** argv) {
    Options options;
    if (!readOptions(argc, argv, options)) {
        std::fputs(kHelp, stderr);
        return 2;
    }
    const sigset_t signals = blockSignals();  // before there are threads that would get them
    if (options.endsWithParent) prctl(PR_SET_PDEATHSIG, SIGTERM);
    try {
        const Services services(options.settings);
        printEnvironment(services);
        int signal = 0;
        sigwait(&signals, &signal);
    } catch (const std::exception& error) {
        std::fprintf(stderr, "The services can't run: %s\n", error.what());
        return EXIT_FAILURE;
    }
    return EXIT_SUCCESS;
}
