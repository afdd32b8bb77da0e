#pragma once

#include <map>
#include <string>

#include "game/world/npc/QVNPCIcon.h"

/// The looks of all NPCs who are drawn like players.
class QVNPCIconManager {
public:
    static QVNPCIconManager* instance();

    /// Reads the file only when there are no icons yet. True when there are some.
    bool loadFromLocal(const std::string& resourceName);
    /// Reads the file each time. A file without icons changes nothing.
    bool loadFromBigfile(const std::string& resourceName);
    const QVNPCIcon* getNPCIcon(int iconId) const;  ///< Or null.
    void clear() { m_icons.clear(); }

private:
    std::map<int, QVNPCIcon> m_icons;
};
