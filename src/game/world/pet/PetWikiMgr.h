#pragma once

#include <cstdint>
#include <vector>

#include "game/data/pet/TAVPetModel.h"
#include "game/data/tables/TableRows.h"

/// The encyclopaedia of pets: all kinds, and which of them the player knows. He knows a kind when he has had
/// a pet of it. Models form groups. Only one model of each group has an entry: the one whose id is the
/// group's id.
class PetWikiMgr {
public:
    static PetWikiMgr* instance();
    void clear();

    /// All entries, in the order of the encyclopaedia. The table is read once for each login.
    const TableRows<TAVPetModel>& getPetWikiList();
    /// The entries of one race, 1 to 10, or of all races for 0. Entries without a serial number are left out.
    TableRows<TAVPetModel> getPetModelByRace(int race);
    int getMaxPetWikiCount() { return static_cast<int>(getPetWikiList().size()); }
    int getMaxPetWikiCountByRace(int race) { return static_cast<int>(getPetModelByRace(race).size()); }

    bool isPetModelOpened(const TAVPetModel* model) const;
    int getCurPetWikiCount() const { return static_cast<int>(openedIDList.size()); }
    int getCurPetWikiCountByRace(int race);  ///< For race 0, it also counts models without an entry.

    std::vector<int32_t> openedIDList;  ///< The models that the player knows, as the server has told.

private:
    TableRows<TAVPetModel> m_entries;
};
