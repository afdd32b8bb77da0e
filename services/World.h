#pragma once

#include <filesystem>
#include <map>
#include <string>

#include "services/Accounts.h"
#include "services/Request.h"
#include "tools/pack/Map.h"

namespace services {

/// A character that is in the game.
struct Session {
    int32_t id = 0;
    bool isOver = false;

    // A client that has missed an answer asks again, with the same words. It must not happen twice.
    std::string lastRequest = {};
    std::string lastReply = {};
};

/// All that the servers know. Requests read and change it one at a time.
struct World {
    /// Throws when a map can't be read, or the file of the players.
    World(const std::filesystem::path& sources, const std::filesystem::path& playersFile);

    const pack::Map* map(int32_t id) const;                             ///< Null when there is none.
    const pack::Map& firstMap() const { return maps.begin()->second; }  ///< Where everybody begins.
    /// Puts a player on a free cell: this one, or else where everybody arrives.
    void place(Player& player, const pack::Map& map, pack::Cell cell) const;

    int32_t enter(const Player& player);  ///< Returns the session's id; an older one of this player ends.
    void forget(const Player& player);
    Session* session(const Request& request);  ///< Null when the sender isn't who it says.

    std::string regionUrl;    ///< Where players log in.
    std::string gameAddress;  ///< Where they play: HOST:PORT.
    std::map<int32_t, pack::Map> maps;
    Accounts accounts;

private:
    std::map<int32_t, Session> m_sessions;  // by player
};

int64_t now();  ///< In ms since 1970.

}  // namespace services
