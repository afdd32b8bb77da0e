#include <cstdio>
#include <exception>
#include <string>

#include "tools/pack/drawings/Drawings.h"
#include "tools/pack/drawings/Recipe.h"

/// Draws the pictures of some lists by themselves: for the build, and while one changes a recipe.
int main(int count, char** arguments) {
    if (count == 2 && std::string(arguments[1]) == "--recipes") {
        for (const std::string& name : drawings::recipeNames()) std::puts(name.c_str());
        return 0;
    }
    if (count != 3) {
        std::fprintf(stderr, "usage: %s LISTS FOLDER | --recipes\n", arguments[0]);
        return 2;
    }
    try {
        drawings::drawPictures(arguments[1], arguments[2]);
    } catch (const std::exception& error) {
        std::fprintf(stderr, "%s\n", error.what());
        return 1;
    }
}
