#pragma once

#include <cstdint>
#include <vector>

#include "game/data/pet/TAVPetModel.h"
#include "game/data/tables/TableRows.h"

/// The encyclopaedia of pets: which kinds there are, and which of them the player knows. A kind opens when
/// the player gets a pet of it. Of several models in a group only the group's own has an entry.
class PetWikiMgr {
public:
    static PetWikiMgr* instance();
    void clear();

    /// All entries, in the order of the encyclopaedia. The table is read once for each login.
    const TableRows<TAVPetModel>& getPetWikiList();
    /// Of one race, 1 to 10, or of all for 0; without those that have no number and so no place.
    TableRows<TAVPetModel> getPetModelByRace(int race);
    int getMaxPetWikiCount() { return static_cast<int>(getPetWikiList().size()); }
    int getMaxPetWikiCountByRace(int race) { return static_cast<int>(getPetModelByRace(race).size()); }

    bool isPetModelOpened(const TAVPetModel* model) const;
    int getCurPetWikiCount() const { return static_cast<int>(openedIDList.size()); }
    int getCurPetWikiCountByRace(int race);  ///< For 0 all, also those without an entry.

    std::vector<int32_t> openedIDList;  ///< The models that the player knows, as the server has told.

private:
    TableRows<TAVPetModel> m_entries;
};
