/*
 * Installs a full package or a patch, and guards the folder with the file ".version". Both ways
 * run in the same order: read the version to publish, withdraw the old one, change the files,
 * flush, publish. An exception between withdrawal and publication therefore leaves a folder
 * without a version. A patch first builds and checks its new files in the temporary folders, so
 * that damaged input ends the work before the withdrawal. The steps share the archive's path and
 * the resource folder, which patch() sets. The static check of installed files uses none of this
 * state.
 */
#include "engine/resource/QVResourcePatcher.h"

#include <algorithm>
#include <filesystem>
#include <memory>
#include <optional>
#include <stdexcept>
#include <utility>

#include "engine/resource/QVFileUtil.h"
#include "engine/resource/QVVcDiffUtil.h"
#include "engine/resource/QVZipUtil.h"
#include "engine/resource/ResVerifyFileException.h"
#include "engine/util/QVDataBlock.h"
#include "platform/engine/base/Log.h"

namespace fs = std::filesystem;
using engine::log;

namespace {

constexpr const char* kPatchList = "patch";
constexpr const char* kChecksumList = ".flist";
constexpr const char* kVersionFile = ".version";

using Digests = std::vector<std::pair<std::string, std::string>>;  // a file's path, and its MD5 digest

/// The contents of ".flist"; nothing when the list ends too soon.
std::optional<Digests> readChecksumList(const std::string& bytes) {
    QVDataBlock list(reinterpret_cast<const uint8_t*>(bytes.data()), static_cast<uint32_t>(bytes.size()));
    Digests digests;
    // A count that is too high ends here as soon as the bytes run out, and the return below then
    // rejects the whole list.
    for (int left = list.readInt(); left > 0 && !list.hasRunOut(); --left) {
        // The path is read in a statement of its own because C++ doesn't fix the order in which
        // the arguments of one call are evaluated. The digest follows the path in the data.
        std::string path = list.readUTF8wL();
        digests.emplace_back(std::move(path), list.readUTF8wL());
    }
    return list.hasRunOut() ? std::nullopt : std::optional(digests);
}

}  // namespace

QVResourcePatcher::QVResourcePatcher(const std::string& tempFolder, const std::stop_token& stop)
    : m_stop(stop),
      m_tempFolder(tempFolder),
      m_patchFolder(tempFolder + "tmpPatch/"),
      m_resultFolder(tempFolder + "tmpResult/") {}

void QVResourcePatcher::patch(const std::string& zipPath, const std::string& resourceFolder) {
    m_zipPath = zipPath;
    m_resourceFolder = resourceFolder;
    std::vector<std::string> names;
    // An archive without entries ends here too, before anything is touched.
    if (QVZipUtil::listZipFile(zipPath, names) <= 0) throw std::runtime_error("no archive: " + zipPath);
    const bool hasPatchList = QVZipUtil::hasFile(zipPath, kPatchList, false);
    log("isZip contain patch: %d", hasPatchList);
    if (hasPatchList)
        doPatch();
    else
        doUnzip();
}

// ---- A full package

void QVResourcePatcher::doUnzip() const {
    // The version is settled before the withdrawal, which deletes the installed file that
    // installedVersion() reads.
    const std::string delivered = QVZipUtil::readEntry(m_zipPath, kVersionFile);
    const bool hasVersion = !delivered.empty();
    const std::string version = hasVersion ? delivered : installedVersion();

    withdrawVersion();
    // A package may have no list. With the old list, its new files would count as damaged.
    QVFileUtil::deleteFile(m_resourceFolder + kChecksumList);
    // A delivered version is left out of the unpacking. Otherwise ".version" could appear in the
    // folder while later entries are still missing.
    const std::string comesLast = hasVersion ? kVersionFile : "";
    if (!QVZipUtil::unpackAllBut(comesLast, m_zipPath, m_resourceFolder, m_stop))
        throw std::runtime_error("not unpacked whole: " + m_zipPath);
    publishVersion(version);
}

// ---- A patch

void QVResourcePatcher::doPatch() {
    // The order matters. The list of changes comes out of the unpacked archive, the old files must
    // match before differences are applied to them, and the results must match before the
    // installed files are touched. Up to the withdrawal, an exception leaves the resources as they
    // were.
    setupTempPath();
    unzipPatchFile();
    std::vector<QVDiffInfo> list = loadDiffInfoList();
    checkMD5(list, When::Before);
    handleOp(list);
    checkMD5(list, When::Prepared);

    // Comes after the check, so that a delivered version is known to be undamaged, and before the
    // withdrawal, which would delete the old one.
    const std::string version = takeVersion(list);
    withdrawVersion();
    commitChange(list);
    // A mismatch now throws before the version is published, so the half-changed folder stays
    // marked as incomplete.
    checkMD5(list, When::After);
    publishVersion(version);
}

void QVResourcePatcher::cleanupTempPath() const {
    QVFileUtil::deleteFile(m_tempFolder);
}

void QVResourcePatcher::setupTempPath() {
    // Files left by an earlier run that was cut short could otherwise be taken for files of this
    // archive.
    cleanupTempPath();
    QVFileUtil::makeDir(m_patchFolder);
    QVFileUtil::makeDir(m_resultFolder);
}

/// A damaged entry is no error here: the check of the new files finds it. An error here would make the client
/// download the same patch again and again.
void QVResourcePatcher::unzipPatchFile() const {
    const std::string nothing;
    QVZipUtil::unpackAllBut(nothing, m_zipPath, m_patchFolder, m_stop);
}

std::vector<QVDiffInfo> QVResourcePatcher::loadDiffInfoList() const {
    size_t size = 0;
    const std::unique_ptr<unsigned char[]> bytes(
        QVFileUtil::getFileDataFromSD(m_patchFolder + kPatchList, "rb", size));
    if (!bytes) throw std::runtime_error("no list of changes: " + m_zipPath);
    std::vector<QVDiffInfo> list;
    QVDiffInfo::readDiffList(bytes.get(), static_cast<int>(size), list);
    for (const QVDiffInfo& diff : list) {
        // Keys are appended to folder paths and then written, moved or deleted, so each one is
        // checked before its first use. An empty key may pass because the later steps skip it.
        const bool isAllowed = diff.key.empty() || QVFileUtil::isInsideFolder(diff.key);
        if (!isAllowed) throw std::runtime_error("a change outside the resources: " + diff.info());
    }
    return list;
}

void QVResourcePatcher::checkMD5(const std::vector<QVDiffInfo>& list, When when) const {
    const bool isBefore = when == When::Before;
    // An added file has no old version to compare, and a deleted one has no new version.
    const int unchecked = isBefore ? QVDiffInfo::Add : QVDiffInfo::Delete;
    for (const QVDiffInfo& diff : list) {
        // Once the resources have been changed, a request to stop is ignored, because the patch
        // has to be completed.
        if (when != When::After) endIfStopped();
        if (diff.key.empty() || diff.op == unchecked) continue;
        // For an update with the key "map/a.dat", Before compares the installed file with
        // sourceMD5, Prepared compares "tmpResult/map/a.dat" with targetMD5, and After compares
        // the installed file with targetMD5.
        const std::string path = when == When::Prepared ? preparedFile(diff) : m_resourceFolder + diff.key;
        log("strFilePath=%s", path.c_str());
        const std::string digest = QVFileUtil::getMD5(path.c_str());
        const std::string& expected = isBefore ? diff.sourceMD5 : diff.targetMD5;
        if (digest == expected) continue;
        log("MD5 fail: file:%s chkMD5:%s %s:%s", diff.key.c_str(), digest.c_str(),
            isBefore ? "source" : "target", expected.c_str());
        throw ResVerifyFileException(-1, "本地资源损坏，请重新下载完整资源包");
    }
}

void QVResourcePatcher::endIfStopped() const {
    if (m_stop.stop_requested()) throw std::runtime_error("stopped before the first change: " + m_zipPath);
}

void QVResourcePatcher::handleOp(const std::vector<QVDiffInfo>& list) {
    for (const QVDiffInfo& diff : list) {
        endIfStopped();
        // Added files came whole in the archive and deletions need no preparation, so only updates
        // have work here.
        if (diff.op == QVDiffInfo::Update && !diff.key.empty()) handleUpdateOp(diff);
    }
}

/// The check that follows finds a difference that doesn't fit.
void QVResourcePatcher::handleUpdateOp(const QVDiffInfo& diff) const {
    const std::string delta = m_patchFolder + diff.key + ".p";
    const std::string result = m_resultFolder + diff.key;
    const std::string source = m_resourceFolder + diff.key;
    // The key may contain subfolders, which the newly made result folder doesn't have yet.
    QVFileUtil::makeDir(QVFileUtil::getParent(result));
    log("QVResourcePatcher::handleUpdateOp patchFile=%s", delta.c_str());
    log("QVResourcePatcher::handleUpdateOp targetFile=%s", result.c_str());
    log("QVResourcePatcher::handleUpdateOp sourceFile=%s", source.c_str());
    QVVcDiffUtil::patch(source, delta, result);
}

std::string QVResourcePatcher::preparedFile(const QVDiffInfo& diff) const {
    // An added file waits where the archive was unpacked, an updated one where its difference was
    // applied.
    return (diff.op == QVDiffInfo::Add ? m_patchFolder : m_resultFolder) + diff.key;
}

/// Removes the change of ".version" from the list and returns the file's new content. Without such a change,
/// that is the old content.
std::string QVResourcePatcher::takeVersion(std::vector<QVDiffInfo>& list) const {
    const auto change = std::ranges::find(list, kVersionFile, &QVDiffInfo::key);
    if (change == list.end()) return installedVersion();
    // The content is read first, because erase() makes the iterator invalid. With the entry gone,
    // commitChange() can't move ".version" into place too early, and the last check doesn't look
    // for it.
    const std::string version = QVFileUtil::getContentFromSD(preparedFile(*change));
    list.erase(change);
    return version;
}

void QVResourcePatcher::commitChange(const std::vector<QVDiffInfo>& list) {
    for (const QVDiffInfo& diff : list) {
        if (diff.key.empty()) continue;
        log("DEBUG: QVResourcePatcher::commitChange diff=%s", diff.info().c_str());
        if (diff.op == QVDiffInfo::Delete)
            commitDelete(diff);
        else
            commitFile(diff);
    }
}

/// Moves the file, which needs no space on the disk and no time. The last check finds a move that has failed.
void QVResourcePatcher::commitFile(const QVDiffInfo& diff) const {
    const std::string target = m_resourceFolder + diff.key;
    QVFileUtil::makeDir(QVFileUtil::getParent(target));
    // With an error code, rename() doesn't throw. The remaining changes are still made, and the
    // After check then reports the file.
    std::error_code failed;
    fs::rename(preparedFile(diff), target, failed);
    if (failed)
        log("QVResourcePatcher::commitFile: %s stays as it was: %s", target.c_str(),
            failed.message().c_str());
}

void QVResourcePatcher::commitDelete(const QVDiffInfo& diff) const {
    const std::string target = m_resourceFolder + diff.key;
    log("QVResourcePatcher::commitDelete: targetFile=%s", target.c_str());
    QVFileUtil::deleteFile(target);
}

// ---- The version

std::string QVResourcePatcher::installedVersion() const {
    return QVFileUtil::getContentFromSD(m_resourceFolder + kVersionFile);
}

void QVResourcePatcher::withdrawVersion() const {
    const std::string path = m_resourceFolder + kVersionFile;
    if (!QVFileUtil::isFileExistInSD(path)) return;
    // The deletion must reach the disk before the first change. After a power failure, the old
    // version could otherwise reappear beside files that are already new.
    if (!QVFileUtil::deleteFile(path) || !QVFileUtil::flushToDisk(m_resourceFolder))
        throw std::runtime_error("the old version can't be withdrawn");
}

void QVResourcePatcher::publishVersion(const std::string& version) const {
    if (version.empty()) return;  // there was none before, and none has come
    const std::string path = m_resourceFolder + kVersionFile;
    // The left side runs first: all changed files are flushed before the version is written, and a
    // failed flush means that it isn't written at all.
    if (!QVFileUtil::flushToDisk(m_resourceFolder) ||
        QVFileUtil::writeStringToFile(path, version.c_str()) < 0)
        throw std::runtime_error("the new version can't be written");
}

// ---- At each start

int QVResourcePatcher::verifyAllResFile(const std::string& resourceFolder) {
    const std::string listPath = resourceFolder + kChecksumList;
    if (!QVFileUtil::isFileExistInSD(listPath)) return 0;
    const std::optional<Digests> digests = readChecksumList(QVFileUtil::getContentFromSD(listPath));
    if (!digests) {
        log("verifyAllResFile: %s ends too soon", listPath.c_str());
        return -1;
    }
    for (const auto& [key, expected] : *digests) {
        // The list can't hold a matching checksum of itself, since entering the digest would
        // change its content.
        if (key == kChecksumList) continue;
        const std::string digest = QVFileUtil::getMD5((resourceFolder + "/" + key).c_str());
        if (digest == expected) continue;
        log("verifyAllResFile: key=%s reqMD5=%s md5=%s", key.c_str(), expected.c_str(), digest.c_str());
        return -1;
    }
    return 0;
}
