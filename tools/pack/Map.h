#pragma once

#include <filesystem>
#include <map>
#include <string>
#include <vector>

#include "tools/pack/References.h"

namespace pack {

struct Cell {
    int x = 0;
    int y = 0;
};

/// Not a real map. Clients ask for it to leave a guild's hall: the servers then bring each player back to
/// where he came from.
constexpr int outOfTheHall = 21000;

/// Something on a map, such as a tree or a bridge. Its picture has the same name.
///
/// The source has one a line: its name, how many cells it covers, and how it is there.
///
///     oak 1x1 stands                 in the way; people walk behind it and in front
///     bridge 4x2 lies                under everybody's feet
///     leaves 2x2 hangs               above everybody
struct Thing {
    enum Place { Lies, Stands, Hangs };

    std::string name;
    int columns;
    int rows;
    Place place;
};
using Things = std::map<std::string, Thing>;
Things readThings(const std::filesystem::path& file);

/// A map as its source has it, drawn with one character a cell. The lines before say what they mean.
///
///     map 1001 晨风村
///     area 1 晨风原野                 the region of the world map that it belongs to; may be missing
///     level 5                        players choose it there from this level on; 1 unless given
///     duels                          players may challenge each other here
///     music 11
///     battle 1                       the background of its battles
///
///     ground . grass                 a plain ground; GroundTiles.h tells what its picture looks like
///     ground = path_on_grass edged
///     ground ~ water_on_grass edged blocked
///     thing T oak birch on .         one of these, which depends on the cell
///     thing H cottage on .           every cell that the cottage covers is an H
///     npc 1 101 on .
///     npc 2 102 on . nobody behind   nobody can stand in the cell behind: the NPC would hide him
///     entry @ on =                   where players arrive who choose the map from the world map
///
///     |..TT...=..|
///     |HHHH..@=1.|
struct Map {
    struct Ground {
        std::string picture;
        bool isEdged;
        bool isBlocked;
    };
    struct PlacedThing {
        Thing thing;
        Cell cell;  ///< The upper left cell that it covers.
    };
    struct PlacedNpc {
        int id;
        Cell cell;
        SourceLine where;
    };

    int id = 0;
    std::string name;
    int area = 0;  ///< 0 when the map of the world doesn't show it.
    std::string areaName;
    int level = 1;
    bool hasDuels = false;
    int music = 0;
    int battleBackground = 1;
    Cell entry;

    int columns = 0;
    int rows = 0;
    std::vector<Ground> grounds;
    std::vector<int> groundOf;    ///< The ground of every cell, row after row, as its place in `grounds`.
    std::vector<bool> isBlocked;  ///< Also for every cell, row after row.
    std::vector<PlacedThing> things;
    std::vector<PlacedNpc> npcs;

    bool contains(Cell cell) const { return cell.x >= 0 && cell.y >= 0 && cell.x < columns && cell.y < rows; }
    size_t indexOf(Cell cell) const { return static_cast<size_t>(cell.y * columns + cell.x); }
    bool isFree(Cell cell) const { return contains(cell) && !isBlocked[indexOf(cell)]; }
};

Map readMap(const std::filesystem::path& file, const Things& things, References& references);

}  // namespace pack
