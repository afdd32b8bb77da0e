/*
 * Ties the column names of the pet level table to the row's fields, in a static list that the span
 * refers to.
 */
#include "game/data/pet/TAVPetLevelInfo.h"

std::span<const TableColumn<TAVPetLevelInfo>> TAVPetLevelInfo::columns() {
    static constexpr TableColumn<TAVPetLevelInfo> list[] = {
        {"level", &TAVPetLevelInfo::level},
        {"exp", &TAVPetLevelInfo::exp},
        {"itemID", &TAVPetLevelInfo::itemID},
        {"itemCount", &TAVPetLevelInfo::itemCount},
    };
    return list;
}
