#pragma once

#include "services/Player.h"
#include "services/Tables.h"

namespace services {

// What becomes of pets. Who they are is in resources/tables/pets.sql.

/// A pet of this kind, with the skills that its level opens.
Pet newPet(int32_t model, int32_t level, const Tables& tables);

/// Teaches it the skills of its kind that its level has opened.
void teachSkills(Pet& pet, const Tables& tables);

/// Turns a pet into another model. It keeps what it has learnt and eaten, and a name that its owner gave it.
void evolve(Pet& pet, int32_t model, const Tables& tables);

}  // namespace services
