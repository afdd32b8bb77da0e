#pragma once

#include <exception>
#include <string>

#include "services/Log.h"
#include "services/World.h"

namespace services {

// How the log names them
inline std::string nameOf(const Player* player) {
    return "player " + std::to_string(player->id);
}
inline std::string nameOf(const World::Present& present) {
    return nameOf(present.player);
}
inline std::string nameOf(const War& war) {
    return "the war for territory " + std::to_string(war.territory);
}

/// Does something for each of them that nobody has asked for. If it fails for one, the log says so once, and
/// the others get theirs: one broken record must not stop the servers.
void tryForEach(auto&& all, auto&& act) {
    for (auto& each : all) {
        try {
            act(each);
        } catch (const std::exception& error) {
            logOnce("what is due for " + nameOf(each) + " can't be done: " + error.what());
        }
    }
}

}  // namespace services
