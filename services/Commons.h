#pragma once

#include <cstdint>
#include <string>
#include <vector>

namespace services {

/// Players belong to it by their own field `guild`.
struct Guild {
    int32_t id = 0;
    std::string name = {};
    std::string notice = {};

    void fields(auto&& visit) {
        visit("id", id);
        visit("name", name);
        visit("notice", notice);
    }
};

/// What belongs to no player alone. It is kept in the file of the players.
struct Commons {
    std::vector<Guild> guilds;

    void fields(auto&& visit) { visit("guilds", guilds); }
};

}  // namespace services
