#pragma once

#include "game/data/tables/TableRow.h"

/// The gift for logging in on one day of the year.
class TAVLoginReward : public TableRow<TAVLoginReward> {
public:
    int8_t month = 0;
    int8_t day = 0;
    int32_t itemID = 0;
    int8_t itemCount = 0;

    static std::span<const TableColumn<TAVLoginReward>> columns();
};
