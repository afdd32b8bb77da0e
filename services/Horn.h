#pragma once

#include <string>

namespace services {

struct Player;
struct World;

/// News for everybody, which run across the screen.
void blowHorn(const std::string& words, World& world);

/// What somebody else has done about this player, in a line that shows for a moment. Who has asked for it
/// himself reads the answer instead.
void letKnow(const Player& player, const std::string& words, World& world);

}  // namespace services
