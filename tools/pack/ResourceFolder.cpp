/*
 * Computes the MD5 digests of a folder's files, and seals the folder with its version and a list
 * of these digests.
 */
#include "tools/pack/ResourceFolder.h"

#include <Poco/DigestEngine.h>
#include <Poco/MD5Engine.h>

#include "tools/pack/ByteWriter.h"
#include "tools/pack/Source.h"

namespace fs = std::filesystem;

namespace pack {

Digests digestsOf(const fs::path& folder) {
    Digests digests;
    for (const std::string& path : filesBelow(folder)) {
        Poco::MD5Engine md5;
        md5.update(readFile(folder / path));
        digests[path] = Poco::DigestEngine::digestToHex(md5.digest());
    }
    return digests;
}

void sealResources(const fs::path& folder, int version) {
    // Written before the digests are taken, so that the list covers the version too.
    writeFile(folder / ".version", std::to_string(version));
    fs::remove(folder / ".flist");  // it can't list itself
    const Digests digests = digestsOf(folder);
    ByteWriter list;
    // The count comes first, then path and digest in turn, sorted by path because Digests is a
    // map.
    list.integer(static_cast<int32_t>(digests.size()));
    for (const auto& [path, digest] : digests) {
        list.text(path);
        list.text(digest);
    }
    writeFile(folder / ".flist", list.bytes());
}

int versionOf(const fs::path& folder) {
    // A version file that doesn't start with a number makes stoi throw.
    return fs::exists(folder / ".version") ? std::stoi(readFile(folder / ".version")) : 0;
}

}  // namespace pack
