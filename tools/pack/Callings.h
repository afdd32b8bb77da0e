#pragma once

#include <algorithm>
#include <array>
#include <string>

#include "tools/pack/Source.h"

namespace pack {

/// Reads a job of players, such as "hunter" or "hunters", and returns its number: 1 warrior, 2 ranger, 3
/// wizard, 4 hunter.
inline int readCalling(SourceLine& line) {
    constexpr std::array callings = {"warrior", "ranger", "wizard", "hunter"};
    std::string calling = line.word("a calling");
    if (calling.ends_with('s')) calling.pop_back();
    const auto found = std::ranges::find(callings, calling);
    if (found == callings.end())
        line.refuse("there are warriors, rangers, wizards and hunters, no " + calling);
    return static_cast<int>(found - callings.begin()) + 1;
}

}  // namespace pack
