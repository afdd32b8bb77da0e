#pragma once

#include <cstdint>
#include <map>
#include <string>
#include <vector>

#include "game/world/MapArea.h"
#include "platform/engine/base/Ref.h"

class QVDataBlock;

/// All maps of the world by id, with their names and regions.
class MapAreaManager {
public:
    static MapAreaManager* instance();
    MapAreaManager() { loadFromLocal(); }

    MapArea* getMapArea(int32_t mapID) const;     ///< Null for an unknown map.
    std::string getMapName(int32_t mapID) const;  ///< "NULL" for an unknown map.
    /// Adds the maps of a region to the list, in the order of their ids.
    void getMapListByAreaID(int16_t areaID, std::vector<MapArea*>& list) const;
    int getMapAreaCount() const { return static_cast<int>(m_areas.size()); }

    void loadFromLocal();  ///< Reads the file at the first call only.
    bool loadFromFile(const std::string& path);
    void readFromBlock(QVDataBlock& in);

private:
    std::map<int32_t, engine::Ref<MapArea>> m_areas;
    bool m_isLoaded = false;
};
