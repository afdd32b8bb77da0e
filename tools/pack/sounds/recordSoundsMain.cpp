/*
 * Passes the folder of scores and the output folder to recordSounds; a failure prints its message
 * and gives exit code 1.
 */
#include <cstdio>
#include <exception>

#include "tools/pack/sounds/Recording.h"

int main(int argc, char** argv) {
    if (argc != 3) {
        std::fputs("Usage: record_sounds SCORES FOLDER\nPlays the game's scores and records them.\n", stderr);
        return 2;
    }
    try {
        pack::recordSounds(argv[1], argv[2]);
        return 0;
    } catch (const std::exception& error) {
        std::fprintf(stderr, "%s\n", error.what());
        return 1;
    }
}
