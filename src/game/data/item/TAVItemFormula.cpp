/*
 * Binds the column names of the formula table to the fields of a row: the product, four pairs of
 * material and count, and the money.
 */
#include "game/data/item/TAVItemFormula.h"

std::span<const TableColumn<TAVItemFormula>> TAVItemFormula::columns() {
    // Must stay static, because callers get a span that points into it.
    static constexpr TableColumn<TAVItemFormula> list[] = {
        {"id", &TAVItemFormula::id},
        {"itemId", &TAVItemFormula::itemId},
        {"reqItemId1", &TAVItemFormula::reqItemId1},
        {"reqItemCount1", &TAVItemFormula::reqItemCount1},
        {"reqItemId2", &TAVItemFormula::reqItemId2},
        {"reqItemCount2", &TAVItemFormula::reqItemCount2},
        {"reqItemId3", &TAVItemFormula::reqItemId3},
        {"reqItemCount3", &TAVItemFormula::reqItemCount3},
        {"reqItemId4", &TAVItemFormula::reqItemId4},
        {"reqItemCount4", &TAVItemFormula::reqItemCount4},
        {"reqMoney3", &TAVItemFormula::reqMoney3},
    };
    return list;
}
