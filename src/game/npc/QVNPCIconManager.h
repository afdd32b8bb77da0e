#pragma once

#include <string>

struct QVNPCIcon;

/// How NPCs look that have no sprite of their own.
class QVNPCIconManager {
public:
    static QVNPCIconManager* instance();

    bool loadFromLocal(const std::string& resourceName);  ///< Once: true when there are icons already.
    const QVNPCIcon* getNPCIcon(int iconId);              ///< Or null.
};
