/*
 * Binds the column names of the decompose table to the fields of a row, as three pairs of item and
 * count.
 */
#include "game/data/item/TAVItemDecompose.h"

std::span<const TableColumn<TAVItemDecompose>> TAVItemDecompose::columns() {
    // Static, since the returned span doesn't own the list.
    static constexpr TableColumn<TAVItemDecompose> list[] = {
        {"id", &TAVItemDecompose::id},
        {"itemID1", &TAVItemDecompose::itemID1},
        {"itemCount1", &TAVItemDecompose::itemCount1},
        {"itemID2", &TAVItemDecompose::itemID2},
        {"itemCount2", &TAVItemDecompose::itemCount2},
        {"itemID3", &TAVItemDecompose::itemID3},
        {"itemCount3", &TAVItemDecompose::itemCount3},
    };
    return list;
}
