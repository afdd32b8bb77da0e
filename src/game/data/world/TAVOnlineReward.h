#pragma once

#include "game/data/tables/TableRow.h"

/// A gift for staying in the game.
class TAVOnlineReward : public TableRow<TAVOnlineReward> {
public:
    int32_t id = 0;
    int8_t time = 0;  ///< Minutes.
    int32_t itemID1 = 0;
    int8_t itemCount1 = 0;
    int32_t itemID2 = 0;
    int8_t itemCount2 = 0;
    int32_t itemID3 = 0;
    int8_t itemCount3 = 0;

    static std::span<const TableColumn<TAVOnlineReward>> columns();
};
