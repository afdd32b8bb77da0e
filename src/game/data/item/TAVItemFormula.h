/*
 * Holds one recipe of the forge as a flat table row. The table fills the separate fields through
 * columns(), and getMaterials() gathers them into an array that can be looped over.
 */
#pragma once

#include <array>
#include <cstdint>
#include <span>

#include "game/data/tables/TableRow.h"

/// What the forge needs to make an item.
class TAVItemFormula : public TableRow<TAVItemFormula> {
public:
    struct Material {
        int32_t itemID;  ///< 0: no material.
        int count;
    };
    using Materials = std::array<Material, 4>;

    static std::span<const TableColumn<TAVItemFormula>> columns();
    // Builds a new array of four entries on each call. Unused ones are not removed, so callers
    // must skip those with itemID 0.
    Materials getMaterials() const {
        return {{{reqItemId1, reqItemCount1},
                 {reqItemId2, reqItemCount2},
                 {reqItemId3, reqItemCount3},
                 {reqItemId4, reqItemCount4}}};
    }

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
