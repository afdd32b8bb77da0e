#pragma once

#include <cstdint>
#include <filesystem>
#include <functional>
#include <memory>
#include <string>

#include "services/Trouble.h"

namespace services {

struct Player;

/// All that a client needs from outside, on the loopback: where players log in, the game's server, updates of
/// the resources, the announcement. They run as long as this object lives.
class Services {
public:
    struct Settings {
        std::filesystem::path sources = "resources";
        std::filesystem::path world = {};    ///< Packed from the sources; updates come from there.
        std::filesystem::path players = {};  ///< The file of the players; empty: they aren't kept.
        uint16_t webPort = 0;                ///< 0: any free one.
        uint16_t gamePort = 0;
        bool cheats = false;  ///< Developers may ask for any map, fight or thing.
    };
    explicit Services(const Settings& settings);  ///< Throws with the reason when they can't run.
    ~Services();

    // What the client's configuration takes.
    std::string checkResUrl() const;
    std::string regionUrl() const;
    std::string noticeUrl() const;

    uint16_t webPort() const;
    uint16_t gamePort() const;

    /// Adds a character: a newcomer, and what `change` makes of it. It takes the place of an older one of
    /// this name, and is there when the account of the same name logs in. Throws when it can't be.
    void settle(const std::string& name, const std::function<void(Player&)>& change);
    /// The same from a text: {"name": "rose", "level": 30}, with the fields of Player.h and parts/.
    void settle(const std::string& description);

    /// Forgets all players, and the trouble that is still ordered: for the next test.
    void startAfresh();

    /// Makes the next `times` replies go wrong. With `words`, only replies to requests that contain them,
    /// such as "d=13:" or "/patch/".
    void order(const Trouble& trouble, const std::string& words = "", int times = 1);

private:
    struct Parts;

    std::unique_ptr<Parts> m_parts;
};

}  // namespace services
