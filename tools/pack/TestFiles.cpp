/*
 * Fills the folder package/test with what the tests of the client need: copies of packed files,
 * two small archives, a patch and a file of differences. Some copies come from the resources in
 * memory, others from the folder `res`, which must therefore be written before. Copies whose
 * source doesn't exist are left out without an error.
 */
#include "tools/pack/TestFiles.h"

#include "tools/pack/Archive.h"
#include "tools/pack/ResourceFolder.h"
#include "tools/pack/Source.h"
#include "tools/pack/Updates.h"

namespace fs = std::filesystem;

namespace pack {

namespace {

// Where a file comes from and its path below the test folder, which may differ in folder, name and
// ending.
struct Copy {
    const char* from;
    const char* to;
};

constexpr Copy copiesOfResources[] = {
    {"ani/npc_221.ani", "ani/npc_221.ani"},
    {"map/event/mission.dat", "data/mission.dat"},
    {"common/sound_effect/sound_effect_sp.csv", "sound_effect_sp.csv"},
    // The map test names these four.
    {"map/map/1006.m", "map/1006.m"},
    {"map/map/1001.m", "map/2017.m"},
    {"map/map/1009.m", "map/7771.m"},
    {"map/map/10201.m", "map/7772.m"},
};

/// Copied from the folder `res`. The sounds get other endings: their format is recognised by what is in them.
constexpr Copy copiesOfFiles[] = {
    {"table.db", "db/table.db"},
    {"map/png/png", "bigFile/newbie-map-big/data"},
    {"map/png/png.idx", "bigFile/newbie-map-big/data.idx"},
    {"sound/raw/bgm_west_town.m4a", "music.mp3"},
    {"sound/sfx/sfx_207.m4a", "soundEffect.wav"},
};

// Resources are looked up by name in memory, while the files of the second table are read from the
// disk.
void copyPackedFiles(const Resources& resources, const fs::path& packed, const fs::path& folder) {
    for (const auto& [from, to] : copiesOfResources)
        if (resources.contains(from)) writeFile(folder / to, resources.at(from));
    for (const auto& [from, to] : copiesOfFiles)
        if (fs::exists(packed / from)) writeFile(folder / to, readFile(packed / from));
}

// The text is always in the archive, the picture only if the resources have it.
void writeArchive(const Resources& resources, const fs::path& archive) {
    Archive newData(archive);
    newData.add("newData", "第一行\n第二行\n");
    const auto picture = resources.find("map/png/200.png");
    if (picture != resources.end()) newData.add("pictures/update.png", picture->second);
    newData.close();
}

/// It only adds files, so it can be applied again and again, and to an empty folder.
void writeAddingPatch(const fs::path& folder) {
    // The name of the archive ends with the same number, so both must be changed together.
    constexpr int version = 458;
    const fs::path archive = folder / "test.res/patch/res_c_patch_446_458.zip";
    // Nothing here creates `old`; digestsOf and filesBelow treat a missing folder as an empty one.
    const fs::path old = folder / "patch/old", fresh = folder / "patch/fresh";
    writeFile(fresh / "news/today.txt", "今天没有新闻。\n");
    // Comes after the news is written, since the seal lists only files that are there already.
    sealResources(fresh, version);
    writeFile(folder / "patch/patch", writePatch(old, fresh, archive));
    // `fresh` is only needed to make the patch, so it goes once the patch is written.
    fs::remove_all(fresh);
}

}  // namespace

// `world` is both source and target: `res` below it is read, and `package/test` is written.
void writeTestFiles(const Resources& resources, const fs::path& world) {
    const fs::path folder = world / "package/test";
    copyPackedFiles(resources, world / "res", folder);
    writeArchive(resources, folder / "newData.zip");
    writeArchive(resources, folder / "res_c_newbie_10.zip");  // something to download
    writeAddingPatch(folder);
    const fs::path texts = folder / "xdelta";
    writeDifferences(texts / "text_old.txt", texts / "text_new.txt", texts / "text_patch.bin");
}

}  // namespace pack
