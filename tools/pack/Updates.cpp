/*
 * Builds the archives with which clients get resources: a full one with every file, or a patch
 * with the changes between two folders. For a patch, the digests of both folders are compared path
 * by path; each change adds an entry to a binary list and, unless it is a deletion, data to the
 * archive. The differences themselves come from the external program xdelta3, which has to be
 * installed where this runs.
 */
#include "tools/pack/Updates.h"

#include <Poco/Process.h>

#include <stdexcept>

#include "tools/pack/Archive.h"
#include "tools/pack/ByteWriter.h"
#include "tools/pack/ResourceFolder.h"
#include "tools/pack/Source.h"

namespace fs = std::filesystem;

namespace pack {

namespace {

/// An archive in which any name contains this word counts as a patch.
constexpr const char* patchList = "patch";

// The numbers are written into the list of changes as single bytes, so they are part of the patch
// format.
enum class Change { Add = 1, Delete = 2, Update = 3 };

std::string differences(const fs::path& old, const fs::path& fresh, const fs::path& scratch) {
    writeDifferences(old, fresh, scratch);
    std::string bytes = readFile(scratch);
    fs::remove(scratch);
    return bytes;
}

// An empty digest stands for a file that the folder doesn't have; compare() relies on this to tell
// additions and deletions from updates.
std::string digestOf(const Digests& digests, const std::string& path) {
    const auto found = digests.find(path);
    return found == digests.end() ? "" : found->second;
}

class PatchWriter {
public:
    PatchWriter(const fs::path& old, const fs::path& fresh, const fs::path& archive)
        : m_old(old),
          m_fresh(fresh),
          m_scratch(archive.string() + ".delta"),
          m_archive(archive),
          m_oldDigests(digestsOf(old)),
          m_freshDigests(digestsOf(fresh)) {}

    std::string write() {
        // The list of digests and the version come last: a patch that was cut short shows as damage then.
        for (const auto& [path, digest] : m_freshDigests)
            if (path != ".flist" && path != ".version") compare(path);
        // Only paths that are gone from the fresh folder; the loop above has compared the others.
        for (const auto& [path, digest] : m_oldDigests)
            if (!m_freshDigests.contains(path)) compare(path);
        compare(".flist");
        compare(".version");
        // The list is complete only after the last compare(), so it goes in behind the data it
        // describes.
        m_archive.add(patchList, m_list.bytes());
        m_archive.close();
        return m_list.bytes();
    }

private:
    void compare(const std::string& path) {
        const std::string before = digestOf(m_oldDigests, path);
        const std::string after = digestOf(m_freshDigests, path);
        // Also true when neither folder has the file, as both digests are empty then.
        if (before == after) return;

        // With digests "" and "x" the file is new, with "x" and "" it is gone, with "x" and "y" it
        // has changed. Deletions stand only in the list, without data.
        const Change change = before.empty() ? Change::Add : after.empty() ? Change::Delete : Change::Update;
        m_list.byte(static_cast<int>(change));
        m_list.text(path);
        m_list.text(before);
        m_list.text(after);
        if (change == Change::Add) m_archive.add(path, readFile(m_fresh / path));
        if (change == Change::Update)
            m_archive.add(path + ".p", differences(m_old / path, m_fresh / path, m_scratch));
    }

    const fs::path m_old;
    const fs::path m_fresh;
    const fs::path m_scratch;
    Archive m_archive;
    const Digests m_oldDigests;
    const Digests m_freshDigests;
    ByteWriter m_list;
};

}  // namespace

void writeFullPackage(const fs::path& resources, const fs::path& archive) {
    Archive package(archive);
    for (const std::string& path : filesBelow(resources)) {
        // The word marks an archive as a patch, so a resource such as "ui/patches.png" would make
        // the full package look like one.
        if (path.find(patchList) != std::string::npos)
            throw std::runtime_error(path + ": a full package can't have '" + patchList + "' in a name");
        package.add(path, readFile(resources / path));
    }
    package.close();
}

std::string writePatch(const fs::path& old, const fs::path& fresh, const fs::path& archive) {
    return PatchWriter(old, fresh, archive).write();
}

void writeDifferences(const fs::path& old, const fs::path& fresh, const fs::path& delta) {
    // -A leaves out the names of both files. -D compares packed files without unpacking them.
    const Poco::ProcessHandle process =
        Poco::Process::launch("xdelta3", {"-e", "-f", "-A", "-D", "-S", "none", "-s", old, fresh, delta});
    // Waiting here matters: differences() reads the result right after this returns.
    if (process.wait() != 0)
        throw std::runtime_error("xdelta3 can't compare " + old.string() + " with " + fresh.string());
}

}  // namespace pack
