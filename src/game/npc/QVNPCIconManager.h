#pragma once

#include <string>

/// How NPCs look that have no sprite of their own.
class QVNPCIconManager {
public:
    static QVNPCIconManager* instance();

    bool loadFromLocal(const std::string& resourceName);  ///< Once: true when there are icons already.
};
