#pragma once

#include <string>

/// Holds the definition of every NPC.
class QVNPCManager {
public:
    static QVNPCManager* instance();

    bool loadFromLocal(const std::string& resourceName);  ///< Once: true when there are NPCs already.
};
