#pragma once

#include "game/data/tables/TableRow.h"

/// A level of pets: the experience that the next level takes, and the items that a player gets for releasing
/// such a pet.
class TAVPetLevelInfo : public TableRow<TAVPetLevelInfo> {
public:
    int16_t level = 0;
    int32_t exp = 0;
    int32_t itemID = 0;
    int32_t itemCount = 0;

    static std::span<const TableColumn<TAVPetLevelInfo>> columns();
};
