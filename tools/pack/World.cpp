/*
 * Builds a complete world in a folder beside the old one and swaps the two at the end. The
 * database is written first, because the resources are checked against its ids; then come the big
 * files, the package and the test files, and last the version, patches and full archive, which
 * need the finished "res". An exception on the way leaves the old world untouched, with the
 * unfinished folder beside it until the next run clears it.
 */
#include "tools/pack/World.h"

#include <algorithm>
#include <array>
#include <iterator>

#include "tools/pack/BigFiles.h"
#include "tools/pack/Database.h"
#include "tools/pack/Maps.h"
#include "tools/pack/Missions.h"
#include "tools/pack/Monsters.h"
#include "tools/pack/Npcs.h"
#include "tools/pack/References.h"
#include "tools/pack/ResourceFolder.h"
#include "tools/pack/Samples.h"
#include "tools/pack/Shops.h"
#include "tools/pack/Source.h"
#include "tools/pack/TestFiles.h"
#include "tools/pack/TextFiles.h"
#include "tools/pack/Updates.h"

namespace fs = std::filesystem;

namespace pack {

namespace {

// Appends to the name instead of adding a level: "out/world" with ".new" gives "out/world.new".
// Both folders share a parent, so replace() can rename instead of copying.
fs::path beside(const fs::path& folder, const char* ending) {
    return folder.string() + ending;
}

// The old folder is set aside before the fresh one takes its name, and deleted only after that. If
// the second rename fails, the old content is still there under ".old". The first removal clears
// what an interrupted run left, since a folder can't be renamed onto one that isn't empty.
void replace(const fs::path& old, const fs::path& fresh) {
    const fs::path outdated = beside(old, ".old");
    fs::remove_all(outdated);
    if (fs::exists(old)) fs::rename(old, outdated);
    fs::rename(fresh, old);
    fs::remove_all(outdated);
}

void copyFile(const fs::path& from, const fs::path& to) {
    fs::create_directories(to.parent_path());
    fs::copy_file(from, to);
}

/// The archive that brings clients from this version to the next one.
fs::path patchFrom(int version) {
    return "patches/res_p_" + std::to_string(version) + "_" + std::to_string(version + 1) + ".zip";
}

/// The folders that come with the application. Pictures for all other folders become resources.
constexpr const char* packageFolders[] = {"game", "test"};

// Runs for the sources and again for the pictures, into the same package. The copies merge, but
// nothing is overwritten: a file with the same path in both throws.
void copyPackage(const fs::path& sources, const fs::path& package) {
    fs::create_directories(package);
    for (const char* folder : packageFolders)
        if (fs::exists(sources / folder))
            fs::copy(sources / folder, package / folder, fs::copy_options::recursive);
}

void addPictures(const fs::path& pictures, Resources& resources) {
    for (const std::string& path : filesBelow(pictures)) {
        const std::string folder = path.substr(0, path.find('/'));
        // A file directly in the pictures' folder has no '/', so `folder` is its whole path and it
        // is left out. "icons/a.png" is taken, "game/a.png" is not.
        const bool isResource =
            folder != path && std::ranges::find(packageFolders, folder) == std::end(packageFolders);
        if (isResource) resources[path] = readFile(pictures / path);
    }
}

/// Sounds are read by path, not through the big files.
void copySounds(const fs::path& sounds, const fs::path& folder) {
    fs::create_directories(folder);
    for (const char* kind : {"raw", "sfx"})
        if (fs::exists(sounds / kind)) fs::copy(sounds / kind, folder / kind, fs::copy_options::recursive);
}

/// The line of the dungeons' table that has this text, or else `row`, which only names the table and the row.
SourceLine lineWith(const std::string& text, const fs::path& sources, const SourceLine& row) {
    const fs::path file = sources / "tables/dungeons.sql";
    const std::string all = fs::exists(file) ? readFile(file) : "";
    const size_t place = all.find(text);
    if (place == std::string::npos) return row;
    const auto above = std::ranges::count(all.substr(0, place), '\n');
    return {file, static_cast<int>(above) + 1, ""};
}

/// The places where players arrive on each level of a dungeon, and where they come out again.
std::vector<Arrival> arrivalsOfDungeons(const fs::path& sources, const fs::path& database,
                                        References& references) {
    constexpr struct {
        // These names must match the tables and columns of the database; a table that isn't there
        // makes tables.at() throw.
        const char* table;
        std::array<const char*, 3> columns;
        bool areEntrances;
    } places[] = {{"tbl_dungeon_level", {"mapId", "gx", "gy"}, false},
                  {"tbl_dungeon", {"rebornMap", "rebornGx", "rebornGy"}, true}};
    std::vector<Arrival> arrivals;
    const Tables tables = readDatabase(database);
    for (const auto& [name, columns, areEntrances] : places) {
        const Table& table = tables.at(name);
        int number = 0;
        for (const std::vector<std::string>& row : table.rows) {
            const auto value = [&](size_t column) { return row.at(table.column(columns.at(column))); };
            // Spelled as the SQL source writes neighbouring values, to find the line for messages.
            // The comma at the end keeps "5, 10, 2," from matching "5, 10, 25,". If the source is
            // spaced differently, messages name the table and the row instead.
            const std::string place = value(0) + ", " + value(1) + ", " + value(2) + ",";
            const SourceLine where = lineWith(place, sources, SourceLine(name, ++number, ""));
            const int map = std::stoi(value(0));
            references.use("map", map, where);
            arrivals.push_back({0, map, {std::stoi(value(1)), std::stoi(value(2))}, where, areEntrances});
        }
    }
    return arrivals;
}

// Needs the finished database, since the ids that other sources may refer to come from it. The
// readers fill `references` and `resources` side by side. The arrivals of dungeons join those of
// the NPCs before addMaps(), which gets them all in `npcs`. The check of references comes last,
// when all readers have added theirs, and the resources are returned only if it doesn't throw.
Resources readResources(const fs::path& sources, const fs::path& pictures, const fs::path& database) {
    Resources resources;
    References references;
    references.defineAll("item", idsIn(database, "tbl_item"));
    references.defineAll("dungeon", idsIn(database, "tbl_dungeon"));
    references.defineAll("pet", idsIn(database, "tbl_pet_model"));
    references.defineAll("formula", idsIn(database, "tbl_item_formula"));
    references.defineAll("skill", idsIn(database, "tbl_skill"));
    addTextFiles(sources, resources);
    addPictures(pictures, resources);
    readShops(sources / "shops.txt", references);
    addMonsters(sources, references, resources);
    addMissions(sources / "missions", references, resources);
    addLooks(sources / "looks.txt", references, resources);
    Npcs npcs = addNpcs(sources / "npcs", references, resources);
    std::ranges::move(arrivalsOfDungeons(sources, database, references),
                      std::back_inserter(npcs.outcomes.arrivals));
    addMaps(sources, pictures, npcs, references, resources);
    references.check();
    return resources;
}

/// Seals the fresh resources with their version, and writes the archives with which clients get them.
void writeUpdates(const fs::path& old, const fs::path& fresh) {
    constexpr int patchesKept = 20;
    // 0 means that there is no earlier version to update from.
    const int oldVersion = versionOf(old / "res");
    // The fresh folder starts without patches, so older ones are carried over. From version 25
    // these are the patches from 5 to 24; the one from 25 is written below if something has
    // changed. At version 3 the loop starts at 1. Patches before that range are dropped with the
    // old world.
    for (int from = std::max(1, oldVersion - patchesKept); from < oldVersion; from++)
        if (fs::exists(old / patchFrom(from))) copyFile(old / patchFrom(from), fresh / patchFrom(from));

    // Sealed with the old version first, so that the version itself makes no difference in the
    // comparison and only changed content counts.
    sealResources(fresh / "res", oldVersion);
    const bool isNewVersion = oldVersion == 0 || digestsOf(old / "res") != digestsOf(fresh / "res");
    const int version = isNewVersion ? oldVersion + 1 : oldVersion;
    if (isNewVersion) {
        // Sealed again before any archive is written, so that the patch and the full package both
        // carry the new version.
        sealResources(fresh / "res", version);
        if (oldVersion > 0) writePatch(old / "res", fresh / "res", fresh / patchFrom(oldVersion));
    }
    // Written even when nothing has changed, because the old package isn't copied.
    writeFullPackage(fresh / "res", fresh / ("package/res_c_" + std::to_string(version) + ".zip"));
}

}  // namespace

void packWorld(const fs::path& sources, const fs::path& pictures, const fs::path& sounds,
               const fs::path& world) {
    const fs::path fresh = beside(world, ".new");
    fs::remove_all(fresh);

    // Has to come before readResources(), which reads this database.
    writeDatabase(sources / "tables", fresh / "res/table.db");
    copySounds(sounds, fresh / "res/sound");
    const Resources resources = readResources(sources, pictures, fresh / "res/table.db");
    writeBigFiles(resources, fresh / "res");
    checkLayouts(sources / "game/gui");
    copyPackage(sources, fresh / "package");
    copyPackage(pictures, fresh / "package");
    writeSamples(sources / "samples.txt", fresh / "package/test/data");
    writeTestFiles(resources, fresh);
    // Everything in "res" has to be in place by now: a file added after the sealing would be
    // missing from the digests and the archives.
    writeUpdates(world, fresh);

    replace(world, fresh);
}

}  // namespace pack
