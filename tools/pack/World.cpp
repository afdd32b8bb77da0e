#include "tools/pack/World.h"

#include "tools/pack/BigFiles.h"
#include "tools/pack/Database.h"
#include "tools/pack/Maps.h"
#include "tools/pack/Missions.h"
#include "tools/pack/Npcs.h"
#include "tools/pack/References.h"
#include "tools/pack/ResourceFolder.h"
#include "tools/pack/Source.h"
#include "tools/pack/TextFiles.h"

namespace fs = std::filesystem;

namespace pack {

namespace {

fs::path beside(const fs::path& folder, const char* ending) {
    return folder.string() + ending;
}

void replace(const fs::path& old, const fs::path& fresh) {
    const fs::path outdated = beside(old, ".old");
    fs::remove_all(outdated);
    if (fs::exists(old)) fs::rename(old, outdated);
    fs::rename(fresh, old);
    fs::remove_all(outdated);
}

/// What comes with the application lies in the package as it lies here.
void copyPackage(const fs::path& sources, const fs::path& package) {
    fs::create_directories(package);
    for (const char* folder : {"game", "test"})
        if (fs::exists(sources / folder))
            fs::copy(sources / folder, package / folder, fs::copy_options::recursive);
}

/// Drawn pictures that the game reads as resources.
void addPictures(const fs::path& pictures, Resources& resources) {
    if (!fs::exists(pictures / "map")) return;
    for (const fs::directory_entry& entry : fs::recursive_directory_iterator(pictures / "map"))
        if (entry.is_regular_file()) resources[fs::relative(entry.path(), pictures)] = readFile(entry.path());
}

Resources readResources(const fs::path& sources, const fs::path& pictures) {
    Resources resources;
    References references;
    addTextFiles(sources, resources);
    addPictures(pictures, resources);
    addMonsters(sources / "monsters.txt", references, resources);
    addMissions(sources / "missions", references, resources);
    addLooks(sources / "looks.txt", references, resources);
    const Npcs npcs = addNpcs(sources / "npcs", references, resources);
    addMaps(sources, pictures, npcs, references, resources);
    references.check();
    return resources;
}

}  // namespace

void packWorld(const fs::path& sources, const fs::path& pictures, const fs::path& world) {
    const fs::path fresh = beside(world, ".new");
    fs::remove_all(fresh);

    writeBigFiles(readResources(sources, pictures), fresh / "res");
    writeDatabase(sources / "tables", fresh / "res/table.db");
    sealResources(fresh / "res", versionOf(world / "res") + 1);
    copyPackage(sources, fresh / "package");
    copyPackage(pictures, fresh / "package");

    replace(world, fresh);
}

}  // namespace pack
