/*
 * Holds the table of maps that the look-ups search. The constructor fills it from a resource file,
 * so the first call of instance() does the reading. The pointers handed out belong to the table.
 */
#include "game/world/MapAreaManager.h"

#include "engine/resource/QVResourceReader.h"
#include "engine/util/QVDataBlock.h"

MapAreaManager* MapAreaManager::instance() {
    static MapAreaManager manager;
    return &manager;
}

MapArea* MapAreaManager::getMapArea(int32_t mapID) const {
    const auto found = m_areas.find(mapID);
    return found == m_areas.end() ? nullptr : found->second.get();
}

std::string MapAreaManager::getMapName(int32_t mapID) const {
    const MapArea* area = getMapArea(mapID);
    return area ? area->mapName : "NULL";
}

void MapAreaManager::getMapListByAreaID(int16_t areaID, std::vector<MapArea*>& list) const {
    for (const auto& [id, area] : m_areas) {
        if (area->areaID == areaID) list.push_back(area);
    }
}

void MapAreaManager::loadFromLocal() {
    if (m_isLoaded) return;
    // Set before the read, so a file that can't be read isn't tried again by later calls.
    m_isLoaded = true;
    loadFromFile("map/event/mapArea.dat");
}

bool MapAreaManager::loadFromFile(const std::string& path) {
    const auto in = QVResourceReader::instance()->readBlock(path);
    if (!in) return false;
    readFromBlock(*in);
    return true;
}

void MapAreaManager::readFromBlock(QVDataBlock& in) {
    // The loop ends at the stated count or at the end of the data, whichever comes first. The
    // reads must keep the file's field order.
    for (int32_t left = in.readInt(); left > 0 && in.canReadNext(); --left) {
        auto area = engine::adopt(new MapArea);
        area->mapID = in.readInt();
        area->mapName = in.readUTF8wL();
        area->areaID = in.readShort();
        area->areaName = in.readUTF8wL();
        area->gx = in.readShort();
        area->gy = in.readShort();
        area->reqLevel = in.readShort();
        area->isEnable = in.readBool();
        // A map whose id is already known replaces the earlier entry.
        m_areas[area->mapID] = area;
    }
}
