#pragma once

#include <cstdint>
#include <span>

#include "game/data/tables/TableRow.h"

/// The items that are left when one is taken apart.
class TAVItemDecompose : public TableRow<TAVItemDecompose> {
public:
    static std::span<const TableColumn<TAVItemDecompose>> columns();

    int32_t id = 0;
    int32_t itemID1 = 0;
    int32_t itemCount1 = 0;
    int32_t itemID2 = 0;
    int32_t itemCount2 = 0;
    int32_t itemID3 = 0;
    int32_t itemCount3 = 0;
};
