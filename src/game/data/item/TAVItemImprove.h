#pragma once

#include <cstdint>
#include <span>

#include "game/data/tables/TableRow.h"

/// How a kind of equipment is improved: the bonuses that each level adds, and what a level costs.
class TAVItemImprove : public TableRow<TAVItemImprove> {
public:
    static std::span<const TableColumn<TAVItemImprove>> columns();

    int32_t id = 0;
    int16_t power1 = 0;  ///< Bonus type.
    int32_t powerValue1 = 0;
    int16_t power2 = 0;
    int32_t powerValue2 = 0;
    int16_t power3 = 0;
    int32_t powerValue3 = 0;
    int8_t maxImproveLevel = 0;
    int32_t priceRatio = 0;
    int32_t successRate = 0;
};
