#include "tools/pack/World.h"

#include "tools/pack/BigFiles.h"
#include "tools/pack/Database.h"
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

}  // namespace

void packWorld(const fs::path& sources, const fs::path& pictures, const fs::path& world) {
    const fs::path fresh = beside(world, ".new");
    fs::remove_all(fresh);

    Resources resources;
    addTextFiles(sources, resources);

    writeBigFiles(resources, fresh / "res");
    writeDatabase(sources / "tables", fresh / "res/table.db");
    sealResources(fresh / "res", versionOf(world / "res") + 1);
    copyPackage(sources, fresh / "package");
    copyPackage(pictures, fresh / "package");

    replace(world, fresh);
}

}  // namespace pack
