#include "tools/pack/Maps.h"

#include <algorithm>
#include <cstdlib>

#include "tools/pack/ByteWriter.h"
#include "tools/pack/Map.h"
#include "tools/pack/MapFile.h"

namespace fs = std::filesystem;

namespace pack {

namespace {

/// Whether somebody who wanders so far to each side can come near: as the game has it, within one and a half
/// cells.
bool comesNear(Cell home, SourceLine::Pair range, Cell cell) {
    return std::abs(home.x - cell.x) <= range.first + 1 && std::abs(home.y - cell.y) <= range.second + 1;
}

std::vector<bool> reachableCells(const Map& map) {
    std::vector<bool> isReached(map.isBlocked.size());
    std::vector<Cell> open{map.entry};
    while (!open.empty()) {
        const Cell cell = open.back();
        open.pop_back();
        if (!map.isFree(cell) || isReached[map.indexOf(cell)]) continue;
        isReached[map.indexOf(cell)] = true;
        for (const Cell step : {Cell{0, 1}, {0, -1}, {1, 0}, {-1, 0}})
            open.push_back({cell.x + step.x, cell.y + step.y});
    }
    return isReached;
}

void checkReach(const Map& map) {
    const std::vector<bool> isReached = reachableCells(map);
    for (const Map::PlacedNpc& npc : map.npcs)
        if (!isReached[map.indexOf(npc.cell)])
            npc.where.refuse("no way leads from the entry to NPC " + std::to_string(npc.id));
}

void checkArrivals(const Map& map, const Npcs& npcs) {
    for (const Arrival& arrival : npcs.outcomes.arrivals) {
        const Cell cell{arrival.cell.first, arrival.cell.second};
        if (arrival.map != map.id) continue;
        if (!map.isFree(cell))
            arrival.where.refuse("nobody can stand there on map " + std::to_string(map.id));
        for (const Map::PlacedNpc& npc : map.npcs) {
            const auto range = npcs.meetingWhoComesNear.find(npc.id);
            if (range != npcs.meetingWhoComesNear.end() && comesNear(npc.cell, range->second, cell))
                arrival.where.refuse("the player would arrive beside NPC " + std::to_string(npc.id) +
                                     ", whose story starts at once");
        }
    }
}

/// Who talks with somebody, or has just arrived, mustn't be run into.
void checkWanderers(const Map& map, const Npcs& npcs) {
    for (const Map::PlacedNpc& wanderer : map.npcs) {
        const auto range = npcs.meetingWhoComesNear.find(wanderer.id);
        if (range == npcs.meetingWhoComesNear.end()) continue;
        const auto [columns, rows] = range->second;
        if (columns == 0 && rows == 0) continue;
        if (comesNear(wanderer.cell, range->second, map.entry))
            wanderer.where.refuse("NPC " + std::to_string(wanderer.id) + " would come near the entry");
        for (const Map::PlacedNpc& other : map.npcs)
            if (!npcs.meetingWhoComesNear.contains(other.id) &&
                comesNear(wanderer.cell, range->second, other.cell))
                wanderer.where.refuse("NPC " + std::to_string(wanderer.id) + " would come near NPC " +
                                      std::to_string(other.id));
    }
}

void writeArea(const Map& map, ByteWriter& out) {
    out.integer(map.id);
    out.text(map.name);
    out.shortInt(map.area);
    out.text(map.areaName);
    out.shortInt(map.entry.x);
    out.shortInt(map.entry.y);
    out.shortInt(map.level);
    out.flag(true);  // open to players
}

}  // namespace

void addMaps(const fs::path& sources, const fs::path& pictures, const Npcs& npcs, References& references,
             Resources& resources) {
    const Things things = readThings(sources / "things.txt");
    RecordList areas;
    for (const fs::path& file : sourcesIn(sources / "maps", ".txt")) {
        const Map map = readMap(file, things, references);
        checkReach(map);
        checkArrivals(map, npcs);
        checkWanderers(map, npcs);
        resources["map/map/" + std::to_string(map.id) + ".m"] = writeMap(map, pictures / "map/png");
        if (map.area != 0) writeArea(map, areas.add());
    }
    resources["map/event/mapArea.dat"] = areas.bytes();
}

}  // namespace pack
