#pragma once

#include <cstdint>
#include <string>

/// The pictures of pets.
class PetViewHelper {
public:
    static std::string getPetHeadIconFile(int icon);  ///< Of a TAVPetModel; QVResourceReader has it.
    static std::string getPetRLevelPath(int8_t rLevel);
};
