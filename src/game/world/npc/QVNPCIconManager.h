#pragma once

#include <map>
#include <string>

#include "game/world/npc/QVNPCIcon.h"

/// How NPCs look that have no sprite of their own.
class QVNPCIconManager {
public:
    static QVNPCIconManager* instance();

    bool loadFromLocal(const std::string& resourceName);    ///< Once: true when there are icons already.
    bool loadFromBigfile(const std::string& resourceName);  ///< Always. A file without icons changes nothing.
    const QVNPCIcon* getNPCIcon(int iconId) const;          ///< Or null.
    void clear() { m_icons.clear(); }

private:
    std::map<int, QVNPCIcon> m_icons;
};
