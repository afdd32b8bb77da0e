#pragma once

#include <map>
#include <string>

#include "platform/engine/base/Ref.h"

class QVNPCData;

/// Holds the definition of every NPC.
class QVNPCManager {
public:
    static QVNPCManager* instance();
    ~QVNPCManager();

    /// Reads the file only when there are no NPCs yet. True when there are some.
    bool loadFromLocal(const std::string& resourceName);
    QVNPCData* getNPCData(int npcId) const;  ///< Or null.
    void addNPCData(QVNPCData* npc);         ///< Does nothing when another NPC has the same id.
    void clear();

private:
    std::map<int, engine::Ref<QVNPCData>> m_npcs;
};
