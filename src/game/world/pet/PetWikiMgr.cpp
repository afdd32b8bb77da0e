/*
 * Builds the list of pet entries from the game table on first use and checks models against
 * openedIDList. The methods by race start from this cached list; clear() drops it together with
 * the opened ids.
 */
#include "game/world/pet/PetWikiMgr.h"

#include <algorithm>

#include "game/data/player/OwnCharacter.h"
#include "game/data/tables/TAVGameDB.h"

PetWikiMgr* PetWikiMgr::instance() {
    return OwnCharacter::part<PetWikiMgr>();
}

void PetWikiMgr::clear() {
    openedIDList.clear();
    m_entries.clear();
}

const TableRows<TAVPetModel>& PetWikiMgr::getPetWikiList() {
    if (!m_entries.empty()) return m_entries;
    TAVGameDB::instance()->getPetModelList(m_entries);
    std::erase_if(m_entries, [](const TAVPetModel* model) {
        // Model 12 of group 12 stays, model 13 of group 12 goes.
        return model->groupId <= 0 || model->groupId != model->id;
    });
    // Entries with equal serial numbers keep the order of the table.
    std::ranges::stable_sort(m_entries, {}, [](const TAVPetModel* model) { return model->serialID; });
    return m_entries;
}

TableRows<TAVPetModel> PetWikiMgr::getPetModelByRace(int race) {
    // A copy, so that the filter leaves the cached list whole.
    TableRows<TAVPetModel> models = getPetWikiList();
    std::erase_if(models, [race](const TAVPetModel* model) {
        return model->serialID == 0 || (race != 0 && model->race != race);
    });
    return models;
}

bool PetWikiMgr::isPetModelOpened(const TAVPetModel* model) const {
    return model && std::ranges::find(openedIDList, model->id) != openedIDList.end();
}

int PetWikiMgr::getCurPetWikiCountByRace(int race) {
    if (race == 0) return getCurPetWikiCount();
    const auto isOpened = [&](const TAVPetModel* model) {
        return model->race == race && isPetModelOpened(model);
    };
    // An opened model 13 of group 12 isn't counted, since it has no entry.
    return static_cast<int>(std::ranges::count_if(getPetWikiList(), isOpened));
}
