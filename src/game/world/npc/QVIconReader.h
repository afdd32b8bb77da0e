#pragma once

#include <string>
#include <vector>

#include "game/world/npc/QVNPCIcon.h"

class QVDataBlock;

/// Reads the file that says how NPCs are dressed.
class QVIconReader {
public:
    static std::vector<QVNPCIcon> readFromFile(const std::string& resourceName);  ///< Empty without the file.
    static std::vector<QVNPCIcon> readIconList(QVDataBlock& in);
    static QVNPCIcon readIcon(QVDataBlock& in);
};
