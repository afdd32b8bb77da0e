/*
 * Hands the two folders to drawFigures and reports the outcome as an exit code: 0 when done, 1
 * after an error, 2 for a wrong call.
 */
#include <cstdio>
#include <exception>

#include "tools/pack/figures/Figures.h"

int main(int count, char** arguments) {
    if (count != 3) {
        std::fprintf(stderr, "Usage: %s SOURCES FOLDER\nMakes the game's sprites from resources/figures.\n",
                     arguments[0]);
        return 2;
    }
    try {
        figures::drawFigures(arguments[1], arguments[2]);
        return 0;
    } catch (const std::exception& error) {
        std::fprintf(stderr, "%s\n", error.what());
        return 1;
    }
}
