#pragma once

#include <map>
#include <string>
#include <utility>
#include <vector>

#include "tools/pack/Source.h"

namespace pack {

/// Checks the numbers by which sources name things: "map" 1001, "npc" 3, "mission" 12. Each number that is
/// used must be defined exactly once.
class References {
public:
    using Kind = std::string;

    void define(const Kind& kind, int id, const SourceLine& where);  ///< Refuses a second one.
    void defineAll(const Kind& kind, const std::vector<int>& ids);   ///< For the ids of a table.
    void use(const Kind& kind, int id, const SourceLine& where);     ///< It may be defined later.
    void check() const;  ///< Call it when all sources are read. Refuses the first use of an unknown number.

private:
    using Thing = std::pair<Kind, int>;

    std::map<Thing, std::string> m_defined;  // with the place in the sources
    std::vector<std::pair<Thing, SourceLine>> m_used;
};

}  // namespace pack
