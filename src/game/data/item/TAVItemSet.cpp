/*
 * Maps the columns of the set-bonus table to members, and orders a set's rows by the pieces they
 * need.
 */
#include "game/data/item/TAVItemSet.h"

std::span<const TableColumn<TAVItemSet>> TAVItemSet::columns() {
    static constexpr TableColumn<TAVItemSet> list[] = {
        {"setID", &TAVItemSet::setID},
        {"count", &TAVItemSet::count},
        {"power", &TAVItemSet::power},
        {"powerValue", &TAVItemSet::powerValue},
    };
    return list;
}

bool TAVItemSet::sortItemSetByCount(const TAVItemSet* a, const TAVItemSet* b) {
    // Equal counts compare false both ways, as std::sort requires.
    return a && b && a->count < b->count;
}
