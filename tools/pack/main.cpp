/*
 * Checks the command line, packs the world and turns the outcome into an exit code: 0 for success,
 * 1 for an exception, 2 for wrong usage.
 */
#include <cstdio>
#include <exception>

#include "tools/pack/World.h"

int main(int argc, char** argv) {
    // The program's name and four folders.
    if (argc != 5) {
        std::fputs(
            "Usage: tav_pack SOURCES PICTURES SOUNDS WORLD\nPacks the sources of the game's world, and the "
            "pictures and sounds made for it, into a folder.\n",
            stderr);
        return 2;
    }
    try {
        pack::packWorld(argv[1], argv[2], argv[3], argv[4]);
        return 0;
    } catch (const std::exception& error) {
        std::fprintf(stderr, "%s\n", error.what());
        return 1;
    }
}
