#pragma once

#include <string>

namespace services {

struct World;

/// Broadcasts news to everybody: they run across the screen.
void blowHorn(const std::string& words, World& world);

}  // namespace services
