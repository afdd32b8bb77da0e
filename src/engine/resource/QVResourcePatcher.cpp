#include "engine/resource/QVResourcePatcher.h"

#include <filesystem>
#include <fstream>
#include <memory>
#include <stdexcept>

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

/// What `copyFile` refuses.
bool isEmptyFile(const std::string& path) {
    std::error_code failed;
    return fs::is_regular_file(path, failed) && fs::is_empty(path, failed);
}

void makeEmptyFile(const std::string& path) {
    QVFileUtil::makeDir(QVFileUtil::getParent(path));
    std::ofstream(path, std::ios::trunc);
}

}  // namespace

QVResourcePatcher::QVResourcePatcher(const std::string& tempFolder)
    : m_tempFolder(tempFolder),
      m_patchFolder(tempFolder + "tmpPatch/"),
      m_resultFolder(tempFolder + "tmpResult/") {}

void QVResourcePatcher::patch(const std::string& zipPath, const std::string& resourceFolder) {
    m_zipPath = zipPath;
    m_resourceFolder = resourceFolder;
    std::vector<std::string> names;
    if (QVZipUtil::listZipFile(zipPath, names) <= 0) throw std::runtime_error("no archive: " + zipPath);
    const bool hasPatchList = QVZipUtil::hasFile(zipPath, kPatchList, false);
    log("isZip contain patch: %d", hasPatchList);
    if (hasPatchList)
        doPatch();
    else
        unpackTo(resourceFolder);
}

void QVResourcePatcher::unpackTo(const std::string& folder) const {
    if (!QVZipUtil::unpack(m_zipPath, folder)) throw std::runtime_error("not unpacked whole: " + m_zipPath);
}

void QVResourcePatcher::doPatch() {
    setupTempPath();
    unpackTo(m_patchFolder);
    const std::vector<QVDiffInfo> list = loadDiffInfoList();
    checkMD5(list, When::Before);
    handleOp(list);
    commitChange(list);
    checkMD5(list, When::After);
}

void QVResourcePatcher::setupTempPath() {
    QVFileUtil::deleteFile(m_tempFolder);
    QVFileUtil::makeDir(m_patchFolder);
    QVFileUtil::makeDir(m_resultFolder);
}

std::vector<QVDiffInfo> QVResourcePatcher::loadDiffInfoList() const {
    size_t size = 0;
    const std::unique_ptr<unsigned char[]> bytes(
        QVFileUtil::getFileDataFromSD(m_patchFolder + kPatchList, "rb", size));
    if (!bytes) throw std::runtime_error("no list of changes: " + m_zipPath);
    std::vector<QVDiffInfo> list;
    QVDiffInfo::readDiffList(bytes.get(), static_cast<int>(size), list);
    for (const QVDiffInfo& diff : list) {
        const bool isAllowed = diff.key.empty() || QVFileUtil::isInsideFolder(diff.key);
        if (!isAllowed) throw std::runtime_error("a change outside the resources: " + diff.info());
    }
    return list;
}

void QVResourcePatcher::checkMD5(const std::vector<QVDiffInfo>& list, When when) const {
    const bool isBefore = when == When::Before;
    const int unchecked = isBefore ? QVDiffInfo::Add : QVDiffInfo::Delete;
    for (const QVDiffInfo& diff : list) {
        if (diff.key.empty() || diff.op == unchecked) continue;
        const std::string path = m_resourceFolder + diff.key;
        log("strFilePath=%s", path.c_str());
        const std::string digest = QVFileUtil::getMD5(path.c_str());
        const std::string& expected = isBefore ? diff.sourceMD5 : diff.targetMD5;
        if (digest == expected) continue;
        log("MD5 fail: file:%s chkMD5:%s %s:%s", diff.key.c_str(), digest.c_str(),
            isBefore ? "source" : "target", expected.c_str());
        throw ResVerifyFileException(-1, "本地资源损坏，请重新下载完整资源包");
    }
}

void QVResourcePatcher::handleOp(const std::vector<QVDiffInfo>& list) {
    for (const QVDiffInfo& diff : list) {
        if (diff.op == QVDiffInfo::Update && !diff.key.empty()) handleUpdateOp(diff);
    }
}

/// A difference that doesn't fit shows in the last check.
void QVResourcePatcher::handleUpdateOp(const QVDiffInfo& diff) const {
    const std::string delta = m_patchFolder + diff.key + ".p";
    const std::string result = m_resultFolder + diff.key;
    const std::string source = m_resourceFolder + diff.key;
    QVFileUtil::makeDir(QVFileUtil::getParent(result));
    log("QVResourcePatcher::handleUpdateOp patchFile=%s", delta.c_str());
    log("QVResourcePatcher::handleUpdateOp targetFile=%s", result.c_str());
    log("QVResourcePatcher::handleUpdateOp sourceFile=%s", source.c_str());
    QVVcDiffUtil::patch(source, delta, result);
}

void QVResourcePatcher::commitChange(const std::vector<QVDiffInfo>& list) {
    for (const QVDiffInfo& diff : list) {
        if (diff.key.empty()) continue;
        log("DEBUG: QVResourcePatcher::commitChange diff=%s", diff.info().c_str());
        if (diff.op == QVDiffInfo::Add) commitFile(m_patchFolder, diff);
        if (diff.op == QVDiffInfo::Update) commitFile(m_resultFolder, diff);
        if (diff.op == QVDiffInfo::Delete) commitDelete(diff);
    }
}

void QVResourcePatcher::commitFile(const std::string& fromFolder, const QVDiffInfo& diff) const {
    const std::string source = fromFolder + diff.key;
    const std::string target = m_resourceFolder + diff.key;
    if (isEmptyFile(source))
        makeEmptyFile(target);
    else
        QVFileUtil::copyFile(source, target);
}

void QVResourcePatcher::commitDelete(const QVDiffInfo& diff) const {
    const std::string target = m_resourceFolder + diff.key;
    log("QVResourcePatcher::commitDelete: targetFile=%s", target.c_str());
    QVFileUtil::deleteFile(target);
}

int QVResourcePatcher::verifyAllResFile(const std::string& resourceFolder, const Progress& goOn) {
    size_t size = 0;
    const std::unique_ptr<unsigned char[]> bytes(
        QVFileUtil::getFileDataFromSD(resourceFolder + kChecksumList, "rb", size));
    if (!bytes) return 0;
    QVDataBlock list(bytes.get(), static_cast<uint32_t>(size));
    if (!list.canReadNext()) return -1;
    const int count = list.readInt();
    for (int done = 0; done < count; ++done) {
        if (goOn && !goOn(done, count)) return -1;
        const std::string key = list.readUTF8wL();
        const std::string expected = list.readUTF8wL();
        if (key == kChecksumList) continue;
        // Behind the end of a cut list every key is "", and no such file has a digest.
        const std::string digest = QVFileUtil::getMD5((resourceFolder + "/" + key).c_str());
        if (!digest.empty() && digest == expected) continue;
        log("verifyAllResFile: key=%s reqMD5=%s md5=%s", key.c_str(), expected.c_str(), digest.c_str());
        return -1;
    }
    return 0;
}
