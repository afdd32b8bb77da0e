#pragma once

#include "game/data/tables/TableRow.h"
#include "game/data/tables/TableRows.h"

/// The pets that may come out when two pets are composed.
class TAVPetGenePool : public TableRecord<TAVPetGenePool> {
public:
    /// Adds the pool's models to the list, except those that are in it already.
    void getPetModelList(TableRows<TAVPetModel>& models) const;
    static void addPetModel(TableRows<TAVPetModel>& models, int modelID);

    int32_t id = 0;
    int16_t deviation = 0;
    int32_t pet1 = 0;  ///< Models; 0 for an empty place.
    int32_t pet2 = 0;
    int32_t pet3 = 0;
    int32_t pet4 = 0;
    int32_t pet5 = 0;
    int32_t pet6 = 0;
    int32_t pet7 = 0;
    int32_t pet8 = 0;
    int32_t pet9 = 0;
    int32_t pet10 = 0;
    int32_t pet11 = 0;
    int32_t pet12 = 0;
    int32_t pet13 = 0;
    int32_t pet14 = 0;
    int32_t pet15 = 0;

    static std::span<const TableColumn<TAVPetGenePool>> columns();
};
