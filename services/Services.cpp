/*
 * Runs a web server, a game server and a saving thread around one shared world. The constructor
 * builds the parts, fills in the addresses that depend on the listeners' ports, and only then
 * starts the threads. Afterwards the tests' changes to the world go through Game::change, while
 * ordered trouble goes straight to the sender, which both servers share.
 */
#include "services/Services.h"

#include <thread>

#include "services/Listener.h"
#include "services/Newcomer.h"
#include "services/Web.h"
#include "services/World.h"

namespace services {

// The order of the members matters: game takes the world and the sender, web takes the game, so
// those must stand above. Destruction runs from the bottom up: the saver is asked to stop and is
// joined while the game still exists.
struct Services::Parts {
    explicit Parts(const Settings& settings)
        : world(settings.sources, settings.world, settings.players),
          game(world, sender),
          web({settings.sources, settings.world}, game, sender),
          webListener(settings.webPort),
          gameListener(settings.gamePort) {}

    Sender sender;
    World world;
    Game game;
    Web web;
    Listener webListener;
    Listener gameListener;
    std::jthread saver;
};

Services::Services(const Settings& settings) : m_parts(std::make_unique<Parts>(settings)) {
    Parts& parts = *m_parts;
    // The ports are asked of the listeners, since a setting of 0 leaves the choice open.
    // regionUrl() reads this address, so this line comes first, and all of it comes before the
    // threads that serve requests.
    parts.web.address = "http://127.0.0.1:" + std::to_string(webPort());
    parts.world.regionUrl = regionUrl();
    parts.world.obeysCheats = settings.cheats;
    parts.world.gameAddress = "127.0.0.1:" + std::to_string(gamePort());
    parts.webListener.start([&parts](auto& socket) { parts.web.serve(socket); });
    parts.gameListener.start([&parts](auto& socket) { parts.game.serve(socket); });
    parts.saver = std::jthread([&parts](const std::stop_token& end) { parts.game.keepSaving(end); });
}

Services::~Services() {
    // Comes before the parts are destroyed: a thread that still waits before a late reply wakes
    // up, and later waits end at once, as the event stays set.
    m_parts->sender.stop();
}

std::string Services::checkResUrl() const {
    return m_parts->web.address + "/res/check";
}

std::string Services::regionUrl() const {
    return m_parts->web.address + "/e/h";
}

std::string Services::noticeUrl() const {
    return m_parts->web.address + "/notice.html";
}

uint16_t Services::webPort() const {
    return m_parts->webListener.port();
}

uint16_t Services::gamePort() const {
    return m_parts->gameListener.port();
}

void Services::settle(const std::string& name, const std::function<void(Player&)>& change) {
    // The qualified name is needed: a plain `settle` would find the member functions of this
    // class, not the function of the namespace.
    m_parts->game.change([&](World& world) { services::settle(world, name, change); });
}

void Services::settle(const std::string& description) {
    m_parts->game.change([&](World& world) { services::settle(world, description); });
}

void Services::startAfresh() {
    m_parts->game.change([](World& world) { world.forgetEverybody(); });
    m_parts->sender.cancelOrders();
}

void Services::order(const Trouble& trouble, const std::string& words, int times) {
    m_parts->sender.order(trouble, words, times);
}

}  // namespace services
