/*
 * Reads the command line, starts the servers and keeps the process alive until a signal ends it.
 * The main thread does the setup, prints the environment for the client and then sleeps in
 * sigwait. With sharing, the process either opens a door for others or enters as a guest of
 * servers that run already. Signals are blocked before anything else starts, since the waiting
 * depends on it.
 */
#include <signal.h>
#include <sys/prctl.h>

#include <cstdio>
#include <cstdlib>
#include <exception>
#include <functional>
#include <map>
#include <string>
#include <thread>

#include "services/Door.h"
#include "services/Log.h"
#include "services/Services.h"

using services::Door;
using services::Guest;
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
  --share             joins the servers of this world that others have started with --share, in place of running
                      new ones; these end when nobody is left
  --cheats            obeys developers, who ask for any map, fight or thing
  --character JSON    adds a character: '{"name": "rose", "level": 30, "map": 1006}'. The fields are those of
                      services/Player.h and services/parts/; what is left out is a newcomer's. The account of the
                      same name has it, with the password of its first login

It prints what the client's environment needs, one NAME=VALUE a line, and then an empty line.
)";

uint16_t readPort(const std::string& text) {
    const unsigned long port = std::stoul(text);
    // Without this check the cast would wrap: 70000 would become port 4464. The exception is a
    // logic_error, like those of stoul for text that is no number, so readOptions turns them all
    // into `false`.
    if (port > UINT16_MAX) throw std::out_of_range(text);
    return static_cast<uint16_t>(port);
}

struct Options {
    Services::Settings settings;
    std::string character;  // empty: none is added
    bool endsWithParent = false;
    bool isShared = false;
};

bool readOptions(int argc, char** argv, Options& options) {
    using Read = std::function<void(const char*)>;
    // These options take the next argument as their value, while the switches below take none. If
    // an option is given twice, the last value wins.
    const std::map<std::string, Read> known = {
        {"--sources", [&](const char* value) { options.settings.sources = value; }},
        {"--world", [&](const char* value) { options.settings.world = value; }},
        {"--players", [&](const char* value) { options.settings.players = value; }},
        {"--web-port", [&](const char* value) { options.settings.webPort = readPort(value); }},
        {"--game-port", [&](const char* value) { options.settings.gamePort = readPort(value); }},
        {"--character", [&](const char* value) { options.character = value; }},
    };
    const std::map<std::string, bool*> switches = {
        {"--end-with-parent", &options.endsWithParent},
        {"--share", &options.isShared},
        {"--cheats", &options.settings.cheats},
    };
    try {
        for (int i = 1; i < argc; i++) {
            if (const auto found = switches.find(argv[i]); found != switches.end()) {
                *found->second = true;
                continue;
            }
            // An unknown name makes `at` throw out_of_range, which the handler below turns into
            // `false`.
            const Read& read = known.at(argv[i]);
            // Steps on to the value. An option at the very end has none, and argv[argc] is a null
            // pointer that must not reach `read`.
            if (++i == argc) return false;
            read(argv[i]);
        }
    } catch (const std::logic_error&) {
        return false;
    }
    // The two folders have no default, so the program doesn't start without them.
    return !options.settings.sources.empty() && !options.settings.world.empty();
}

/// The signals that end a program. They are blocked, so that they wait for sigwait.
const sigset_t kEnds = [] {
    sigset_t signals;
    sigemptyset(&signals);
    for (const int signal : {SIGINT, SIGTERM, SIGHUP}) sigaddset(&signals, signal);
    return signals;
}();

void waitForTheEnd() {
    int signal = 0;
    // A signal that came during the start is still pending and ends this wait at once. A guest
    // waits here as well as a host.
    sigwait(&kEnds, &signal);
}

/// What a client needs to know.
std::string environment(const Services& services) {
    return "TAV_CHECK_RES_URL=" + services.checkResUrl() + "\nTAV_REGION_URL=" + services.regionUrl() +
           "\nTAV_NOTICE_URL=" + services.noticeUrl() + "\n\n";
}

void print(const std::string& text) {
    std::fputs(text.c_str(), stdout);
    // Output to a pipe is buffered, so without the flush a reader would wait for the empty line
    // while this process already sleeps.
    std::fflush(stdout);
}

void runServers(const Options& options, Door* door) {
    Services services(options.settings);
    // Serves this process and each guest alike: it adds the character, if there is one, and
    // answers with the environment. It refers to the local `services`, so the door may use it only
    // while this function runs.
    const auto receive = [&](const std::string& character) {
        if (!character.empty()) services.settle(character);
        return environment(services);
    };
    // Comes before the door opens, so the process's own character is settled before that of any
    // guest.
    print(receive(options.character));
    if (door) door->open(receive);
    waitForTheEnd();
    if (door) door->closeBehindTheLast();
}

void runOrJoinServers(const Options& options) {
    const auto& world = options.settings.world;
    // Each round tries to become the host first and a guest second. If neither works, it waits a
    // moment and tries both again, without a limit.
    while (true) {
        if (const auto door = Door::make(world)) return runServers(options, door.get());
        if (const auto guest = Guest::enter(world, options.character)) {
            services::log("others run already: they have the players, too");
            print(guest->answer());
            // `guest` stays alive during this wait, because it is destroyed only when the function
            // returns.
            return waitForTheEnd();
        }
        std::this_thread::sleep_for(std::chrono::milliseconds(10));  // the others are ending
    }
}

}  // namespace

int main(int argc, char** argv) {
    Options options;
    if (!readOptions(argc, argv, options)) {
        std::fputs(kHelp, stderr);
        return 2;
    }
    // New threads inherit this mask, so the signals stay blocked in them and are left for sigwait.
    sigprocmask(SIG_BLOCK, &kEnds, nullptr);  // before there are threads that would get them
    // SIGTERM is one of the blocked signals, so the death of the parent ends the program by the
    // same path as a signal from outside.
    if (options.endsWithParent) prctl(PR_SET_PDEATHSIG, SIGTERM);
    try {
        if (options.isShared)
            runOrJoinServers(options);
        else
            runServers(options, nullptr);
    } catch (const std::exception& error) {
        // Failures at run time give EXIT_FAILURE, while a wrong command line gives 2, so a caller
        // can tell them apart.
        std::fprintf(stderr, "The services can't run: %s\n", error.what());
        return EXIT_FAILURE;
    }
    return EXIT_SUCCESS;
}
