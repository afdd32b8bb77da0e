#pragma once

#include "game/data/tables/TableRow.h"

/// What a pet needs at a level.
class TAVPetLevelInfo : public TableRow<TAVPetLevelInfo> {
public:
    int16_t level = 0;
    int32_t exp = 0;
    int32_t itemID = 0;
    int32_t itemCount = 0;

    static std::span<const TableColumn<TAVPetLevelInfo>> columns();
};
