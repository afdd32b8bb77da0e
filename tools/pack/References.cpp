/*
 * Collects the numbers that sources define and use, and compares them only at the end, so that the
 * order of the sources doesn't matter.
 */
#include "tools/pack/References.h"

namespace pack {

void References::define(const Kind& kind, int id, const SourceLine& where) {
    const auto [other, isNew] = m_defined.emplace(Thing(kind, id), where.place());
    if (!isNew) where.refuse(kind + " " + std::to_string(id) + " is there already, at " + other->second);
}

void References::defineAll(const Kind& kind, const std::vector<int>& ids) {
    // An id that is there already keeps its first place, without an error.
    for (const int id : ids) m_defined.emplace(Thing(kind, id), "the tables");
}

void References::use(const Kind& kind, int id, const SourceLine& where) {
    // Keeps the line itself, so that check can still name its place.
    m_used.emplace_back(Thing(kind, id), where);
}

void References::check() const {
    for (const auto& [thing, where] : m_used)
        if (!m_defined.contains(thing))
            where.refuse("there is no " + thing.first + " " + std::to_string(thing.second));
}

}  // namespace pack
