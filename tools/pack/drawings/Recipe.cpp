/*
 * Finds recipes by name across all the books, with a plain search from the first book to the last.
 */
#include "tools/pack/drawings/Recipe.h"

namespace drawings {

namespace {

// Holds addresses only, so it doesn't matter whether the lists in other files are filled before
// it. A new list has to be entered here to be found.
const std::vector<Recipe>* const kBooks[] = {
    &kBeastRecipes,  &kBuildingRecipes, &kChartRecipes,     &kEquipmentRecipes,  &kFrameRecipes,
    &kGroundRecipes, &kHeroRecipes,     &kLandscapeRecipes, &kNatureRecipes,     &kPeopleRecipes,
    &kSignRecipes,   &kSkillRecipes,    &kThingRecipes,     &kUndergroundRecipes};

}  // namespace

// If two recipes share a name, the first one wins. The pointer leads into a constant global list,
// so callers can keep it.
const Recipe* findRecipe(const std::string& name) {
    for (const std::vector<Recipe>* book : kBooks)
        for (const Recipe& recipe : *book)
            if (recipe.name == name) return &recipe;
    return nullptr;
}

std::vector<std::string> recipeNames() {
    std::vector<std::string> names;
    for (const std::vector<Recipe>* book : kBooks)
        for (const Recipe& recipe : *book) names.emplace_back(recipe.name);
    return names;
}

}  // namespace drawings
