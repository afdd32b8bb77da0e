#include "tools/pack/Maps.h"

#include <cstdlib>

#include "tools/pack/ByteWriter.h"
#include "tools/pack/Map.h"
#include "tools/pack/MapFile.h"

namespace fs = std::filesystem;

namespace pack {

namespace {

/// Whether an NPC who wanders this far from home can come near the cell. For the game, that is within one and
/// a half cells.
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

/// An NPC who attacks players does so again when he is back. So he may not come near the map's entry, nor
/// near another NPC: players talk with that one, or are attacked by him.
void checkAttackers(const Map& map, const Npcs& npcs) {
    const auto& ranges = npcs.meetingWhoComesNear;
    for (const Map::PlacedNpc& attacker : map.npcs) {
        if (!ranges.contains(attacker.id) || !npcs.outcomes.fights.contains(attacker.id)) continue;
        const auto [columns, rows] = ranges.at(attacker.id);
        if (comesNear(attacker.cell, {columns, rows}, map.entry))
            attacker.where.refuse("NPC " + std::to_string(attacker.id) + " would come near the entry");
        for (const Map::PlacedNpc& other : map.npcs) {
            constexpr int besideHim = 1;  // where players stand
            SourceLine::Pair reach{columns + besideHim, rows + besideHim};
            if (const auto range = ranges.find(other.id); range != ranges.end()) {
                reach.first += range->second.first;
                reach.second += range->second.second;
            }
            if (&other != &attacker && comesNear(attacker.cell, reach, other.cell))
                attacker.where.refuse("NPC " + std::to_string(attacker.id) + " would come near NPC " +
                                      std::to_string(other.id));
        }
    }
}

/// Players walk to the entrances of dungeons and, from the map of the world, to the entries of maps. While
/// the client leads them to one of these cells, it ignores a cell on another map in the same column or row.
void checkEntrances(const Map& map, const std::vector<Arrival>& arrivals) {
    std::vector<SourceLine::Pair> cells;
    if (map.area != 0) cells.push_back({map.entry.x, map.entry.y});
    for (const Arrival& arrival : arrivals)
        if (arrival.isEntrance && arrival.map == map.id) cells.push_back(arrival.cell);
    for (const Arrival& other : arrivals) {
        if (!other.isEntrance || other.map == map.id) continue;
        for (const auto& [x, y] : cells)
            if (x == other.cell.first || y == other.cell.second)
                other.where.refuse("the entrance shares a column or a row with " + std::to_string(x) + "," +
                                   std::to_string(y) + " on map " + std::to_string(map.id) +
                                   ", to which players also walk");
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
        checkAttackers(map, npcs);
        checkEntrances(map, npcs.outcomes.arrivals);
        resources["map/map/" + std::to_string(map.id) + ".m"] = writeMap(map, pictures / "map/png");
        if (map.area != 0) writeArea(map, areas.add());
    }
    resources["map/event/mapArea.dat"] = areas.bytes();
}

}  // namespace pack
