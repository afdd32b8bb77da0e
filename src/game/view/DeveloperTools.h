#pragma once

namespace engine {
class Node;
}

/// What only developers open: test scenes, self-checks, cheats. It stands above the game, in a library that
/// players don't get; where there is one, it installs itself.
class DeveloperTools {
public:
    static DeveloperTools* instance();  ///< Null without that library.
    static void install(DeveloperTools* tools);
    virtual ~DeveloperTools() = default;

    virtual void openTestScenes() = 0;
    virtual void openSelfChecks() = 0;
    virtual engine::Node* createCheatConsole() = 0;  ///< Autoreleased; null when it can't be made.
};
