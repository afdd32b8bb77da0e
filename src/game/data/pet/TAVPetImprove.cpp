/*
 * Pairs the column names of the improvement table with the fields of a row; the list is static
 * because the returned span only refers to it and must outlive the call.
 */
#include "game/data/pet/TAVPetImprove.h"

std::span<const TableColumn<TAVPetImprove>> TAVPetImprove::columns() {
    static constexpr TableColumn<TAVPetImprove> list[] = {
        {"improvePet", &TAVPetImprove::improvePet},     {"newPet1", &TAVPetImprove::newPet1},
        {"newPet2", &TAVPetImprove::newPet2},           {"reqLevel", &TAVPetImprove::reqLevel},
        {"reqPetGroup1", &TAVPetImprove::reqPetGroup1}, {"reqPetGroup2", &TAVPetImprove::reqPetGroup2},
        {"reqPetGroup3", &TAVPetImprove::reqPetGroup3}, {"reqPetGroup4", &TAVPetImprove::reqPetGroup4},
        {"reqMoney3", &TAVPetImprove::reqMoney3},
    };
    return list;
}
