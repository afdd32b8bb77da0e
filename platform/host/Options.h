#pragma once

#include <string>
#include <vector>

#include "platform/engine/base/Log.h"

/// The options of the command line; `./play --help` explains each.
struct Options {
    struct Screenshot {
        int frame = 0;  ///< Taken when this many frames have been drawn.
        std::string file;
    };
    struct Answer {
        std::string name;
        std::string value;
    };

    int width = 480;
    int height = 800;
    bool isHeadless = false;
    int frames = 0;  ///< 0: until the window is closed.
    std::vector<Screenshot> screenshots;

    std::string folder;  ///< Where the game writes; empty: the user's own place for data.
    std::string package;

    bool hasJava = true;
    std::string answersFile;
    std::vector<Answer> answers;  ///< On top of the file.

    engine::LogPriority logPriority = engine::LogPriority::Debug;  ///< Less important lines aren't logged.

    std::string function;  ///< A function of the game library to run instead of the first scene.
};

/// False, with a line on the error output, when an option is unknown or its value makes no sense.
bool readOptions(int argc, char** argv, Options& options);
