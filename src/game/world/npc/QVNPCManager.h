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

    bool loadFromLocal(const std::string& resourceName);  ///< Once: true when there are NPCs already.
    QVNPCData* getNPCData(int npcId) const;               ///< Or null.
    void addNPCData(QVNPCData* npc);                      ///< The first one with an id stays.
    void clear();

private:
    std::map<int, engine::Ref<QVNPCData>> m_npcs;
};
