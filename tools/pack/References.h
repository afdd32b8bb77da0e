#pragma once

#include <map>
#include <string>
#include <utility>
#include <vector>

#include "tools/pack/Source.h"

namespace pack {

/// What the sources call by number: "map" 1001, "npc" 3, "mission" 12. All of them must exist, once each.
class References {
public:
    using Kind = std::string;

    void define(const Kind& kind, int id, const SourceLine& where);  ///< Refuses a second one.
    void defineAll(const Kind& kind, const std::vector<int>& ids);   ///< Those of a table.
    void use(const Kind& kind, int id, const SourceLine& where);     ///< It may be defined later.
    void check() const;  ///< When all sources are read: refuses the first use of something that isn't there.

private:
    using Thing = std::pair<Kind, int>;

    std::map<Thing, std::string> m_defined;  // with the place in the sources
    std::vector<std::pair<Thing, SourceLine>> m_used;
};

}  // namespace pack
