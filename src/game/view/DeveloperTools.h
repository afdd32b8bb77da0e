#pragma once

namespace engine {
class Node;
}

/// Opens the test scenes, self-checks and cheats for developers. They are in a library of their own, which
/// players don't get. That library calls `install` when it is loaded.
class DeveloperTools {
public:
    static DeveloperTools* instance();  ///< Null when the library isn't loaded.
    static void install(DeveloperTools* tools);
    virtual ~DeveloperTools() = default;

    virtual void openTestScenes() = 0;
    virtual void openSelfChecks() = 0;
    virtual engine::Node* createCheatConsole() = 0;  ///< Autoreleased; null when it can't be made.
};
