#pragma once

#include <cstdint>
#include <span>

#include "game/data/tables/TableRow.h"

/// What the forge needs to make an item.
class TAVItemFormula : public TableRow<TAVItemFormula> {
public:
    static std::span<const TableColumn<TAVItemFormula>> columns();

    int32_t id = 0;
    int32_t itemId = 0;  ///< The item that it makes.
    int32_t reqItemId1 = 0;
    int16_t reqItemCount1 = 0;
    int32_t reqItemId2 = 0;
    int16_t reqItemCount2 = 0;
    int32_t reqItemId3 = 0;
    int16_t reqItemCount3 = 0;
    int32_t reqItemId4 = 0;
    int16_t reqItemCount4 = 0;
    int32_t reqMoney3 = 0;
};
