/*
 * Reads the lists of things and the drawn maps. MapReader goes through the lines of a map once:
 * the legend sets properties and gives characters their meaning, and rows are checked against
 * these meanings and kept. After the last line, placeEverything turns the characters into grounds,
 * blocked cells, things, NPCs and the entry, from the upper left to the lower right. So a
 * character needs its line before a row or another line can use it. What doesn't fit is refused
 * with the line where it is.
 */
#include "tools/pack/Map.h"

#include <optional>

namespace fs = std::filesystem;

namespace pack {

namespace {

constexpr int maxSide = 127;

// The constructor does all the work, and afterwards the result is in map. The things must outlive
// the reader, because its signs point to them.
class MapReader {
public:
    MapReader(const fs::path& file, const Things& things, References& references)
        : m_things(things), m_references(references) {
        std::optional<SourceLine> heading;
        for (SourceLine& line : readSource(file)) {
            // The first line, whatever it says, stands for the whole map when something is
            // missing. It is copied before its words are read.
            if (!heading) heading = line;
            if (line.startsWith('|'))
                readRow(line);
            else
                readLegend(line);
        }
        if (!heading || m_rows.empty()) throw SourceError(file, 1, "a map is expected here");
        // Numbers of maps and of music start at 1, so 0 means that their line is missing.
        if (map.id == 0) heading->refuse("a map starts with 'map NUMBER NAME'");
        if (map.music == 0) heading->refuse("this map has no music");
        placeEverything();
        if (!m_hasEntry) heading->refuse("this map has no entry");
    }

    Map map;

private:
    /// What a character of the drawing stands for, on top of its ground.
    struct Sign {
        int ground = -1;  // until its line is read
        std::vector<const Thing*> things;
        char thingSign = 0;  // the character of the thing, also for somebody who stands on it
        int npc = 0;
        bool hasNobodyBehind = false;
        bool isEntry = false;
    };

    void readLegend(SourceLine& line) {
        if (line.accept("map")) {
            map.id = line.integer("the number of a map", 1, INT16_MAX);
            if (map.id == outOfTheHall)
                line.refuse("this number is the word for the way out of a guild's hall");
            m_references.define("map", map.id, line);
            map.name = line.rest("a name");
        } else if (line.accept("area")) {
            map.area = line.integer("the number of an area", 1, INT16_MAX);
            map.areaName = line.rest("a name");
        } else if (line.accept("level")) {
            map.level = line.integer("a level", 1, INT16_MAX);
        } else if (line.accept("duels")) {
            map.hasDuels = true;
        } else if (line.accept("music")) {
            map.music = line.integer("a piece of music", 1, 13);
        } else if (line.accept("battle")) {
            map.battleBackground = line.integer("a background", 1, 127);
        } else if (line.accept("ground")) {
            const char sign = newSign(line);
            // Braces evaluate from left to right, so the words must come in this order: the
            // picture, 'edged', 'blocked'.
            map.grounds.push_back({line.word("a picture"), line.accept("edged"), line.accept("blocked")});
            m_signs[sign].ground = static_cast<int>(map.grounds.size()) - 1;
        } else if (line.accept("thing")) {
            const char sign = newSign(line);
            m_signs[sign].thingSign = sign;
            while (!line.accept("on")) {
                const std::string name = line.word("a thing, or 'on'");
                const auto thing = m_things.find(name);
                if (thing == m_things.end()) line.refuse("there is no thing '" + name + "'");
                // The pointer stays valid, since a std::map doesn't move its elements and the
                // reader doesn't change this one.
                m_signs[sign].things.push_back(&thing->second);
            }
            m_signs[sign].ground = readSign(line).ground;
        } else if (line.accept("npc")) {
            const char sign = newSign(line);
            const int npc = line.integer("the number of an NPC", 1, INT16_MAX);
            m_references.use("npc", npc, line);
            line.expect("on");
            // Takes over the things and thingSign too, not just the ground: when an NPC stands on
            // a bridge, his cell still counts as one of those that the bridge covers.
            m_signs[sign] = readSign(line);
            m_signs[sign].npc = npc;
            m_signs[sign].hasNobodyBehind = line.accept("nobody behind");
        } else if (line.accept("entry")) {
            const char sign = newSign(line);
            line.expect("on");
            m_signs[sign] = readSign(line);
            m_signs[sign].isEntry = true;
        } else {
            line.refuse("a map has no '" + line.word("a property") + "'");
        }
        line.end();
    }

    // Registers the character before the rest of its line is read. Until then its ground is -1, so
    // readSign refuses a line that puts a character on itself.
    char newSign(SourceLine& line) {
        const std::string sign = line.word("a character");
        if (sign.size() != 1 || sign == "|") line.refuse("one character is expected, not '" + sign + "'");
        if (!m_signs.emplace(sign[0], Sign()).second) line.refuse("'" + sign + "' has a meaning already");
        return sign[0];
    }

    Sign readSign(SourceLine& line) {
        const std::string sign = line.word("a character");
        const auto found = m_signs.find(sign[0]);
        if (sign.size() != 1 || found == m_signs.end() || found->second.ground < 0)
            line.refuse("nothing says yet what '" + sign + "' means");
        return found->second;
    }

    void readRow(SourceLine& line) {
        const SourceLine where = line;
        const std::string row = line.rest("a row");
        if (row.size() < 3 || row.back() != '|') where.refuse("a row ends with '|'");
        // The bars at both ends are no cells: "|..T|" has 5 characters and 3 cells.
        const int columns = static_cast<int>(row.size()) - 2;
        if (m_rows.empty()) map.columns = columns;
        if (columns != map.columns)
            where.refuse("this row has " + std::to_string(columns) + " cells, the first one " +
                         std::to_string(map.columns));
        // This row isn't added yet, so 127 rows in the list mean that it would be the 128th.
        if (columns > maxSide || m_rows.size() == maxSide) where.refuse("a map has 127 x 127 cells at most");
        for (const char sign : row.substr(1, row.size() - 2))
            if (!m_signs.contains(sign)) where.refuse(std::string("nothing says what '") + sign + "' means");
        m_rows.push_back({where, row.substr(1, row.size() - 2)});
    }

    // Needs two passes: a thing changes blocked cells to its right and below, so these must have
    // the values of their grounds before the first thing is placed.
    void placeEverything() {
        map.rows = static_cast<int>(m_rows.size());
        for (const Row& row : m_rows)
            for (const char sign : row.signs) {
                const int ground = m_signs[sign].ground;
                map.groundOf.push_back(ground);
                map.isBlocked.push_back(map.grounds[static_cast<size_t>(ground)].isBlocked);
            }
        m_isCovered.resize(map.groundOf.size());
        for (int y = 0; y < map.rows; y++)
            for (int x = 0; x < map.columns; x++) place({x, y});
    }

    // The thing comes first, because it decides whether the cell is free: a bridge opens blocked
    // water to an NPC or an entry, and a tree closes the grass.
    void place(Cell cell) {
        const SourceLine& where = m_rows[static_cast<size_t>(cell.y)].where;
        const Sign& sign = signAt(cell);
        // Going row after row, the first cell of a thing that isn't covered is its upper left one.
        // Its other cells are covered by the time their turn comes.
        if (!sign.things.empty() && !m_isCovered[map.indexOf(cell)]) {
            // The choice depends only on the cell, so the same source gives the same map each
            // time. With two things, the cell 3,2 has 21 + 26 = 47, which leaves 1, the second
            // thing.
            const size_t choice = static_cast<size_t>(cell.x * 7 + cell.y * 13) % sign.things.size();
            placeThing(*sign.things[choice], cell);
        }
        if (sign.npc != 0) {
            if (!map.isFree(cell)) where.refuse("NPC " + std::to_string(sign.npc) + " can't stand here");
            map.npcs.push_back({sign.npc, cell, where});
            const Cell behind{cell.x, cell.y - 1};
            // This holds to the end: the row above is done, and things placed later reach only to
            // the right and down.
            if (sign.hasNobodyBehind && map.contains(behind)) map.isBlocked[map.indexOf(behind)] = true;
        }
        if (sign.isEntry) {
            if (m_hasEntry || !map.isFree(cell)) where.refuse("a map has one entry, on a free cell");
            map.entry = cell;
            m_hasEntry = true;
        }
    }

    // All cells of the rectangle must have the character of its corner and be free of other
    // things. Two cottages may touch, but each needs its full number of cells.
    void placeThing(const Thing& thing, Cell corner) {
        const char sign = signAt(corner).thingSign;
        for (int y = corner.y; y < corner.y + thing.rows; y++)
            for (int x = corner.x; x < corner.x + thing.columns; x++) {
                const Cell cell{x, y};
                // The order counts: signAt and indexOf need a cell that is on the map.
                if (!map.contains(cell) || signAt(cell).thingSign != sign || m_isCovered[map.indexOf(cell)])
                    m_rows[static_cast<size_t>(corner.y)].where.refuse(
                        "'" + thing.name + "' at column " + std::to_string(corner.x + 1) + " takes " +
                        std::to_string(thing.columns) + " x " + std::to_string(thing.rows) + " of '" + sign +
                        "'");
                m_isCovered[map.indexOf(cell)] = true;
                // What stands blocks its cells and what lies opens them, even over a blocked
                // ground. What hangs leaves them as they were.
                if (thing.place != Thing::Hangs)
                    map.isBlocked[map.indexOf(cell)] = thing.place == Thing::Stands;
            }
        // Copies the thing, so the finished map doesn't depend on the list of things.
        map.things.push_back({thing, corner});
    }

    const Sign& signAt(Cell cell) const {
        return m_signs.at(m_rows[static_cast<size_t>(cell.y)].signs[static_cast<size_t>(cell.x)]);
    }

    struct Row {
        SourceLine where;
        std::string signs;
    };

    const Things& m_things;
    References& m_references;
    std::map<char, Sign> m_signs;
    std::vector<Row> m_rows;
    std::vector<bool> m_isCovered;  // by a thing that is placed
    bool m_hasEntry = false;
};

}  // namespace

Things readThings(const fs::path& file) {
    Things things;
    for (SourceLine& line : readSource(file)) {
        Thing thing;
        thing.name = line.word("a name");
        const SourceLine::Pair cells = line.pair("its cells", 'x', 1, maxSide);
        thing.columns = cells.first;
        thing.rows = cells.second;
        const std::string place = line.word("'stands', 'lies' or 'hangs'");
        if (place != "stands" && place != "lies" && place != "hangs")
            line.refuse("a thing stands, lies or hangs, and doesn't '" + place + "'");
        thing.place = place == "lies" ? Thing::Lies : place == "stands" ? Thing::Stands : Thing::Hangs;
        line.end();
        if (!things.emplace(thing.name, thing).second) line.refuse("there is a '" + thing.name + "' already");
    }
    return things;
}

Map readMap(const fs::path& file, const Things& things, References& references) {
    // The reader is a temporary, so its map is moved out and not copied.
    return MapReader(file, things, references).map;
}

}  // namespace pack
