#pragma once

#include <string>

namespace services {

struct World;

/// News for everybody, which run across the screen.
void blowHorn(const std::string& words, World& world);

}  // namespace services
