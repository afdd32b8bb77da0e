#pragma once

#include <vector>

#include "tools/pack/drawings/Details.h"
#include "tools/pack/drawings/Sketch.h"

namespace drawings {

/// How to draw one kind of picture.
struct Recipe {
    const char* name;
    double units;  ///< The length of the sheet's shorter side, for the code of the recipe; 0: in pixels.
    void (*draw)(Sketch& sketch, Details& details);
};

const Recipe* findRecipe(const std::string& name);  ///< Null when there is none.
std::vector<std::string> recipeNames();

// The recipes, one list for each file.
extern const std::vector<Recipe> kBeastRecipes;
extern const std::vector<Recipe> kBuildingRecipes;
extern const std::vector<Recipe> kChartRecipes;
extern const std::vector<Recipe> kEquipmentRecipes;
extern const std::vector<Recipe> kFrameRecipes;
extern const std::vector<Recipe> kGroundRecipes;
extern const std::vector<Recipe> kHeroRecipes;
extern const std::vector<Recipe> kLandscapeRecipes;
extern const std::vector<Recipe> kNatureRecipes;
extern const std::vector<Recipe> kPeopleRecipes;
extern const std::vector<Recipe> kSignRecipes;
extern const std::vector<Recipe> kSkillRecipes;
extern const std::vector<Recipe> kThingRecipes;
extern const std::vector<Recipe> kUndergroundRecipes;

}  // namespace drawings
