#pragma once

#include "game/data/tables/TableRow.h"

/// The models into which a pet model can be improved, and what that costs.
class TAVPetImprove : public TableRecord<TAVPetImprove> {
public:
    int32_t improvePet = 0;
    int32_t newPet1 = 0;
    int32_t newPet2 = 0;
    int8_t reqLevel = 0;
    int32_t reqPetGroup1 = 0;  ///< Groups (TAVPetModel::groupId) of the pets that are given up for it.
    int32_t reqPetGroup2 = 0;
    int32_t reqPetGroup3 = 0;
    int32_t reqPetGroup4 = 0;
    int32_t reqMoney3 = 0;

    static std::span<const TableColumn<TAVPetImprove>> columns();
};
