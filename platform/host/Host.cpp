/*
 * Starts everything the game needs in a fixed order, runs the game, and tears it down. Folders
 * come first, then Java, then the window, because the game's library is loaded last and its entry
 * function is handed the window. After that either one named function of the library runs or the
 * frame loop does. The loop learns of the outside world from m_events and from a flag that the
 * signal handlers set, and both only ask for an end: the Director decides when the loop is over.
 */
#include "platform/host/Host.h"

#include <SDL.h>
#include <dlfcn.h>

#include <csignal>
#include <cstdlib>
#include <filesystem>

#include "platform/engine/audio/Audio.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/base/ReleasePool.h"
#include "platform/engine/input/Dispatcher.h"
#include "platform/engine/phone/Application.h"
#include "platform/engine/phone/JavaSide.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Window.h"
#include "platform/host/FramePace.h"

using namespace engine;

namespace {

// The handler does nothing but set this flag, as little else is allowed in a signal handler. It is
// never cleared, so isToldToEnd() stays true once a signal has come.
volatile std::sig_atomic_t g_isInterrupted = 0;

// SA_RESETHAND takes effect when a handler function is entered. SIG_IGN enters none, so SIGPIPE
// stays ignored however often it comes.
void handleSignal(int signal, void (*handler)(int)) {
    struct sigaction action = {};
    action.sa_handler = handler;
    action.sa_flags = SA_RESETHAND;  // a second Ctrl-C ends the program at once
    sigaction(signal, &action, nullptr);
}

bool hasDisplay() {
    return std::getenv("DISPLAY") || std::getenv("WAYLAND_DISPLAY");
}

}  // namespace

// A failure in startJava() returns before there is a window or a game. A failure in launch() still
// passes through the cleanup below, where deleting a null Application does no harm.
bool Host::run() {
    setLogPriority(m_options.logPriority);
    handleSignal(SIGPIPE, SIG_IGN);  // a broken connection is an error of that connection
    for (const int interrupt : {SIGINT, SIGTERM}) handleSignal(interrupt, [](int) { g_isInterrupted = 1; });
    openFolders();
    if (!startJava()) return false;
    openWindow();

    const bool isGood = launch() && (m_options.function.empty() ? runFrames() : runFunction());
    delete Application::instance();
    ReleasePool::ofMainThread().close();  // from now on, static destructors release objects at once
    return isGood;
}

// ---- What the game finds on a phone

void Host::openFolders() {
    std::string folder = m_options.folder;
    if (folder.empty()) {
        // SDL hands over the string, so it must go back through SDL_free, which accepts null as
        // well. Without a folder from SDL, the game writes to "tav" in the system's temporary
        // folder.
        char* own = SDL_GetPrefPath("", "tav");
        folder = own ? own : std::filesystem::temp_directory_path() / "tav";
        SDL_free(own);
    }
    std::error_code ignored;  // when a folder can't be made, the game notices when it writes
    std::filesystem::create_directories(folder, ignored);
    Files::setWritableFolder(folder);
    Files::setPackageRoot(m_options.package.empty() ? Files::programFolder() + "world/package"
                                                    : m_options.package);
}

// False only when an answer that the options ask for can't be set. The file is loaded before the
// single answers, so that these can replace what it says.
bool Host::startJava() {
    if (!m_options.hasJava || !JavaSide::start()) return true;  // the game runs without
    if (!m_options.answersFile.empty() && !JavaSide::loadAnswers(m_options.answersFile)) return false;
    for (const Options::Answer& answer : m_options.answers) {
        if (!JavaSide::setAnswer(answer.name, answer.value)) return false;
    }
    return true;
}

// Tries three kinds in turn: on screen, off screen, and without GL. The first is skipped when
// headless or when neither display variable is set, and a window that fails to open on screen
// falls through to the second.
void Host::openWindow() {
    Window* window = Window::instance();
    const auto open = [&](Window::Kind kind) {
        return window->open(kind, m_options.width, m_options.height, "TAV");
    };
    const bool isOnScreen = !m_options.isHeadless && hasDisplay() && open(Window::Kind::OnScreen);
    if (!isOnScreen && !m_options.isHeadless) log("There is no display: the game runs off screen.");
    if (!isOnScreen && !open(Window::Kind::OffScreen)) open(Window::Kind::NoGl);
    if (!isOnScreen) Audio::instance()->start(Audio::Output::Off);  // no window, no sound
    Director::instance()->setWindow(window);
}

// ---- The game's life

bool Host::launch() {
    const std::string library = Files::programFolder() + "libtav.so";
    // The developers' library loads the game's library.
    m_game = dlopen((Files::programFolder() + "libtav_devtools.so").c_str(), RTLD_NOW);
    if (!m_game) {
        log("The developers' tools don't load: %s", dlerror());
        m_game = dlopen(library.c_str(), RTLD_NOW);
    }
    // dlsym is skipped without a library, so that dlerror() below still tells why loading failed.
    const auto init = m_game ? reinterpret_cast<void (*)(void*)>(dlsym(m_game, "application_init")) : nullptr;
    if (!init) {
        log("[Error]The game doesn't load: %s", dlerror());
        return false;
    }
    if (m_options.hasJava) JavaSide::setGameLibrary(library);
    init(Window::instance());
    // The game's entry function has to leave an Application behind; without one the launch counts
    // as failed.
    return Application::instance() && Application::instance()->applicationDidFinishLaunching();
}

// Success means that the function exists and returns 0. Neither signals nor window events are
// looked at while it runs.
bool Host::runFunction() {
    const auto function = reinterpret_cast<int (*)()>(dlsym(m_game, m_options.function.c_str()));
    if (!function) log("[Error]The game has no function %s", m_options.function.c_str());
    const bool isGood = function && function() == 0;
    Director::instance()->reset();  // the first scene never enters
    return isGood;
}

// With a limit of 3, passes 1 to 3 run normally and pass 4 calls end(). The loop doesn't break off
// there: director->frame() still runs, so that the Director can finish, and end() is repeated in
// each pass until hasEnded().
bool Host::runFrames() {
    Director* director = Director::instance();
    director->frame(0);  // the time in which the first scene loads doesn't count
    FramePace pace;
    for (int frame = 1; !director->hasEnded(); ++frame) {
        m_events.deliver();
        if (m_events.isInBackground()) {
            // This call blocks for as long as the user is away, so the pace must start anew
            // afterwards.
            stayInBackground();
            pace.restart();
        }
        const bool hasEnough = m_options.frames && frame > m_options.frames;
        if (hasEnough || isToldToEnd()) director->end();
        // Has to be set up before director->frame(). The frame number is captured by value because
        // the callback runs later.
        Window::instance()->beforeNextPresent([this, frame] { takeScreenshots(frame); });
        director->frame(pace.waitForNext(director->frameInterval()));
    }
    return !m_hasFailedScreenshot;
}

// Touches and focus are given up first, since the releases that belong to them may go to another
// window. If the program is told to end meanwhile, the game never hears of a return to the
// foreground.
void Host::stayInBackground() {
    Dispatcher::instance()->cancelAllTouches();
    Dispatcher::instance()->focus(nullptr);
    Application::instance()->applicationDidEnterBackground();
    while (m_events.isInBackground() && !isToldToEnd()) {
        // With null, SDL leaves the event in its queue for deliver() to fetch. The limit of 100 ms
        // lets the loop notice a signal even when no event comes.
        SDL_WaitEventTimeout(nullptr, 100);
        m_events.deliver();
    }
    if (!isToldToEnd()) Application::instance()->applicationWillEnterForeground();
}

// Several screenshots may name the same frame. One that can't be saved doesn't stop the game, but
// it makes runFrames() return false in the end.
void Host::takeScreenshots(int frame) {
    for (const Options::Screenshot& screenshot : m_options.screenshots) {
        if (screenshot.frame != frame || TestDriver::savePng(screenshot.file)) continue;
        log("[Error]No screenshot in %s", screenshot.file.c_str());
        m_hasFailedScreenshot = true;
    }
}

bool Host::isToldToEnd() const {
    return m_events.isCloseRequested() || g_isInterrupted;
}
