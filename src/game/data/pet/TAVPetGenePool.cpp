/*
 * Gathers the models of a composition pool into a list that the caller owns, looking up each of
 * the fifteen ids in the game database. It only appends, so several pools can go into one list.
 */
#include "game/data/pet/TAVPetGenePool.h"

#include "game/data/pet/TAVPetModel.h"
#include "game/data/tables/TAVGameDB.h"

void TAVPetGenePool::getPetModelList(TableRows<TAVPetModel>& models) const {
    for (const int pet :
         {pet1, pet2, pet3, pet4, pet5, pet6, pet7, pet8, pet9, pet10, pet11, pet12, pet13, pet14, pet15}) {
        addPetModel(models, pet);
    }
}

void TAVPetGenePool::addPetModel(TableRows<TAVPetModel>& models, int modelID) {
    if (modelID <= 0) return;
    // The search covers what was in the list before the call too: a pool with 7, 9, 7 adds only
    // one 7 to a list that already holds 9. The entries must not be null.
    for (const TAVPetModel* model : models) {
        if (model->id == modelID) return;
    }
    // An id for which the lookup gives nothing is skipped, so no null gets into the list.
    if (const engine::Ref<TAVPetModel> model = TAVGameDB::instance()->getPetModel(modelID)) {
        models.push_back(model);
    }
}

std::span<const TableColumn<TAVPetGenePool>> TAVPetGenePool::columns() {
    static constexpr TableColumn<TAVPetGenePool> list[] = {
        {"id", &TAVPetGenePool::id},       {"deviation", &TAVPetGenePool::deviation},
        {"pet1", &TAVPetGenePool::pet1},   {"pet2", &TAVPetGenePool::pet2},
        {"pet3", &TAVPetGenePool::pet3},   {"pet4", &TAVPetGenePool::pet4},
        {"pet5", &TAVPetGenePool::pet5},   {"pet6", &TAVPetGenePool::pet6},
        {"pet7", &TAVPetGenePool::pet7},   {"pet8", &TAVPetGenePool::pet8},
        {"pet9", &TAVPetGenePool::pet9},   {"pet10", &TAVPetGenePool::pet10},
        {"pet11", &TAVPetGenePool::pet11}, {"pet12", &TAVPetGenePool::pet12},
        {"pet13", &TAVPetGenePool::pet13}, {"pet14", &TAVPetGenePool::pet14},
        {"pet15", &TAVPetGenePool::pet15},
    };
    return list;
}
