#pragma once

#include <cstdint>
#include <vector>

/// The encyclopaedia of pets.
class PetWikiMgr {
public:
    static PetWikiMgr* instance();
    void clear() { openedIDList.clear(); }

    std::vector<int32_t> openedIDList;  ///< The models that the player has met.
};
