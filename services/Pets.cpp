/*
 * Fills pets from the table rows of their model. newPet and evolve both go through takeForm, which
 * copies the model's values and ends with teachSkills, so a changed model brings its skills at
 * once. Skills are only added here, so those of an earlier model stay.
 */
#include "services/Pets.h"

#include <algorithm>

namespace services {

namespace {

/// Gives the pet everything that all pets of this model have in common.
void takeForm(Pet& pet, int32_t model, const Tables& tables) {
    const Tables::Row row = tables.row("tbl_pet_model", model);
    pet.model = model;
    pet.quality = row.number("quality");
    pet.race = row.number("race");
    pet.birthPlace = row.number("birthPlace");
    pet.sprite = row.number("icon");
    pet.attackType = row.number("atkType");
    const Tables::Row strength = tables.row("tbl_pet_strength", model);
    pet.strength.fields([&](const char* name, int32_t& value) { value = strength.number(name); });
    teachSkills(pet, tables);
}

}  // namespace

Pet newPet(int32_t model, int32_t level, const Tables& tables) {
    const Tables::Row row = tables.row("tbl_pet_model", model);
    Pet pet;
    pet.name = row.text("name");
    // takeForm teaches skills by this level, so it has to be set first.
    pet.level = level;
    pet.talent = row.number("talent");
    takeForm(pet, model, tables);
    return pet;
}

void evolve(Pet& pet, int32_t model, const Tables& tables) {
    // Compares with the old model's name, so it must run before takeForm replaces pet.model.
    if (pet.name == tables.row("tbl_pet_model", pet.model).text("name"))
        pet.name = tables.row("tbl_pet_model", model).text("name");
    takeForm(pet, model, tables);
}

void teachSkills(Pet& pet, const Tables& tables) {
    const Tables::Row kind = tables.row("tbl_pet_model", pet.model);
    const auto teach = [&](int32_t skill, int32_t level) {
        const bool isKnown = std::ranges::find(pet.skills, skill, &Skill::id) != pet.skills.end();
        if (skill == 0 || isKnown || pet.level < level) return false;
        pet.skills.push_back({.id = skill});
        return true;
    };
    for (const std::string place : {"1", "2", "3", "4"}) {
        const int32_t skill = kind.number("activeSkill" + place);
        // A skill learnt now takes the first 0 in the order: {5, 0, 0, 0} becomes {5, 9, 0, 0}
        // with skill 9. An empty list stays empty, but the skill is still taught, because teach is
        // called first.
        const auto free = std::ranges::find(pet.automaticSkills, 0);
        if (teach(skill, kind.number("reqLevelActive" + place)) && free != pet.automaticSkills.end())
            *free = skill;
    }
    for (const std::string place : {"1", "2", "3", "4"})
        teach(kind.number("passiveSkill" + place), kind.number("reqLevelPassive" + place));
}

}  // namespace services
