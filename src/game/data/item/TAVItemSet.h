#pragma once

#include <cstdint>
#include <span>

#include "game/data/tables/TableRow.h"

/// One bonus of an item set, for wearing at least `count` of its items. A set has several.
class TAVItemSet : public TableRow<TAVItemSet> {
public:
    static std::span<const TableColumn<TAVItemSet>> columns();

    /// For sorting: fewer pieces first.
    static bool sortItemSetByCount(const TAVItemSet* a, const TAVItemSet* b);

    int32_t setID = 0;
    int32_t count = 0;
    int32_t power = 0;  ///< Bonus type.
    int32_t powerValue = 0;
};
