#pragma once

#include <string>

class QVNPCData;

/// Holds the definition of every NPC.
class QVNPCManager {
public:
    static QVNPCManager* instance();

    bool loadFromLocal(const std::string& resourceName);  ///< Once: true when there are NPCs already.
    QVNPCData* getNPCData(int npcId);                     ///< Or null.
};
