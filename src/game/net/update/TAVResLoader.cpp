/*
 * Brings the installed resources up to date from a list of patch archives. `setup` stores the
 * address and the names; `handlePatchList` then downloads, installs and deletes one archive after
 * the other, and at last copies the new database to where the game uses it. Each step tells the
 * listener how it went, and the first failure ends the run without `onComplete`. A stop reaches
 * both the download and the patcher through the token.
 */
#include "game/net/update/TAVResLoader.h"

#include <algorithm>
#include <filesystem>

#include "engine/net/QVFileDownloader.h"
#include "engine/resource/QVFileUtil.h"
#include "engine/resource/QVResourcePatcher.h"
#include "engine/resource/ResVerifyFileException.h"
#include "game/data/config/TAVConfig.h"
#include "game/data/login/TAVResInfo.h"
#include "game/net/update/TAVResLoaderListener.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/base/Ref.h"

namespace fs = std::filesystem;
using engine::log;

namespace {

// All are below 0, because the callers test for that; 0 is success.
enum Failure {
    FilesDamaged = -1,
    NotApplied = -2,
    NotDownloaded = -4,
    NoRoom = -20,
    NoAddress = -21,
};

constexpr const char* kUpdateFailed = "更新出错";

/// Where archives wait until they are applied.
std::string patchFolder() {
    // The parts are joined without a separator, so WORK_FULLPATH must end with a slash.
    return TAVConfig::WORK_FULLPATH + "patch_zip/";
}

std::string patchWorkFolder() {
    // Lies inside the patch folder, so the walk in `deleteForgottenArchives` reaches leftovers
    // here, too.
    return patchFolder() + "patch_tmp/";
}

/// The name comes from outside, and files of this name are written and deleted.
bool isPatchName(const std::string& name) {
    // A name that ends with a slash would mean a folder, not an archive.
    return QVFileUtil::isInsideFolder(name) && name.back() != '/';
}

}  // namespace

TAVResLoader* TAVResLoader::instance() {
    static const engine::Ref<TAVResLoader> loader = engine::adopt(new TAVResLoader);
    return loader;
}

int TAVResLoader::getResVersion() {
    const int version = TAVConfig::readResVersion();
    log("getResVersion: version=%d", version);
    return version;
}

bool TAVResLoader::hasResources() {
    std::error_code isMissing;
    // For a missing folder `is_empty` returns false and sets the error, so the error has to be
    // tested as well, and after the call. Otherwise a missing folder would count as a full one.
    return !fs::is_empty(TAVConfig::RES_FULLPATH, isMissing) && !isMissing;
}

void TAVResLoader::setup(const TAVResInfo& reply) {
    setDownloadURL(reply.downloadURL1);
    setFileList(reply.fileList);
}

bool TAVResLoader::isDatabaseOutdated() {
    const std::string& newest = TAVConfig::DB_FILE_UPDATE;
    // Without an update file there is nothing to copy, so the answer is no. Otherwise the contents
    // are compared, not the dates.
    return QVFileUtil::isFileExistInSD(newest) &&
           QVFileUtil::getMD5(newest.c_str()) != QVFileUtil::getMD5(TAVConfig::DB_FILE_RUNTIME.c_str());
}

// Needs `setup` first. The archives are applied in the order of the list.
void TAVResLoader::handlePatchList(const std::stop_token& stop) {
    m_stop = stop;
    deleteForgottenArchives();
    for (const std::string& name : m_fileList) {
        std::string path;
        // Leaves the part that has been downloaded, so that the next run can use it.
        if (downloadPatch(name, path) < 0) return;
        const int result = handlePatch(name);
        if (result < 0 && m_stop.stop_requested()) return;  // the next run goes on with this archive
        QVFileDownloader::deleteFile(path);  // a damaged one, too, or no run would download it again
        if (result < 0) return;
    }
    // An empty list is fine if resources are installed, as only the database is left to do. With
    // nothing installed, the game would have no files at all.
    if (m_fileList.empty() && !hasResources()) {
        error(kUpdateFailed);
        return;
    }
    if (updateDB() < 0) return;
    report(&TAVResLoaderListener::onComplete);
}

// ---- The steps

/// A half-loaded archive is kept for the next run. This deletes those that the server no longer names.
void TAVResLoader::deleteForgottenArchives() const {
    const std::string folder = patchFolder();
    const auto isWanted = [&](const std::string& path) {
        // Compares only the start of the path, so a file that adds an ending to a wanted name is
        // kept as well: `a.zip` protects `a.zip.part`.
        return std::ranges::any_of(m_fileList,
                                   [&](const std::string& name) { return path.starts_with(folder + name); });
    };
    // The paths are collected first and deleted after the walk, so the folder doesn't change under
    // the iterator.
    std::vector<std::string> forgotten;
    std::error_code failed;
    // A folder that doesn't exist yet sets the error and ends the loop at once, with nothing to
    // delete.
    for (fs::recursive_directory_iterator entry(folder, failed), end; !failed && entry != end;
         entry.increment(failed)) {
        if (!entry->is_directory(failed) && !isWanted(entry->path())) forgotten.push_back(entry->path());
    }
    for (const std::string& path : forgotten) QVFileUtil::deleteFile(path);
}

// Sets `path` only once the name has been accepted. Returns 0 or one of the failures, which the
// listener has then already been told.
int TAVResLoader::downloadPatch(const std::string& name, std::string& path) {
    // 200 times 1048576, or 209715200 bytes, the 200 MB that the message names.
    constexpr int64_t kFreeSpace = 200 << 20;
    constexpr int kTimeout = 20;

    if (m_downloadURL.empty() || !isPatchName(name)) {
        error("下载地址错误");
        return NoAddress;
    }
    path = patchFolder() + name;
    report(&TAVResLoaderListener::onDownloadStart, path);
    // A name may contain folders, so the parent of the file is created and not just the patch
    // folder.
    if (!QVFileUtil::makeDir(QVFileUtil::getParent(path))) {
        error("目录创建失败");
        return NoRoom;
    }
    if (TAVConfig::FREE_SPACE < kFreeSpace) {
        error("为了资源可以正常更新，请保证最少剩余200MB的存储空间");
        return NoRoom;
    }

    QVFileDownloader downloader;
    downloader.setTimeout(kTimeout);
    // Runs in the thread that asks for the stop, or right here if that has already happened. It
    // must be declared after `downloader`: it is then destroyed first, and its destructor waits
    // for a running abort, which could otherwise use a downloader that is gone.
    const std::stop_callback abort(m_stop, [&downloader] { downloader.abort(); });
    const int code =
        downloader.download(m_downloadURL + "/" + name, path,
                            [&](unsigned long done, unsigned long total) { progress(done, total, name); });
    if (code != 0) {
        error(QVFileDownloader::getErrorText(QVFileDownloader::getErrorCode(code)));
        return NotDownloaded;
    }
    report(&TAVResLoaderListener::onDownloadComplete, path);
    return 0;
}

int TAVResLoader::handlePatch(const std::string& name) {
    return install(patchFolder() + name, m_stop);
}

// Uses the given token and not `m_stop`, and leaves the archive in place; deleting it is up to
// `handlePatchList`.
int TAVResLoader::install(const std::string& archive, const std::stop_token& stop) {
    report(&TAVResLoaderListener::onPatchStart, archive);
    try {
        QVResourcePatcher(patchWorkFolder(), stop).patch(archive, TAVConfig::RES_FULLPATH);
    } catch (const ResVerifyFileException& failure) {
        // The installed files can't be relied on any more, so the version is forgotten both on
        // disk and in memory. The listener hears of it through `onVerifyError` and not through
        // `onError`.
        QVFileUtil::deleteFile(TAVConfig::getResVersionFile());
        TAVConfig::RES_VERSION = 0;
        report(&TAVResLoaderListener::onVerifyError, failure.getMessage().c_str());
        return FilesDamaged;
    } catch (const std::exception& failure) {
        log("TAVResLoader::install: %s", failure.what());
        // A stored version of 1 or more leaves RES_VERSION as it is.
        if (getResVersion() < 1) TAVConfig::RES_VERSION = 0;  // the patch broke off halfway
        error(kUpdateFailed);
        return NotApplied;
    }
    report(&TAVResLoaderListener::onPatchComplete, archive);
    return 0;
}

// A missing source counts as success, so the run still completes, but the listener then gets
// `onSetupDBStart` without `onSetupDBComplete`.
int TAVResLoader::updateDB() {
    report(&TAVResLoaderListener::onSetupDBStart);
    if (!QVFileUtil::isFileExistInSD(TAVConfig::DB_FILE_UPDATE)) {
        log("ERROR: TAVResLoader: no source db. %s", TAVConfig::DB_FILE_UPDATE.c_str());
        return 0;
    }
    if (QVFileUtil::copySDFile(TAVConfig::DB_FILE_UPDATE, TAVConfig::DB_FILE_RUNTIME) != 0) {
        error(kUpdateFailed);
        return NotApplied;
    }
    report(&TAVResLoaderListener::onSetupDBComplete);
    return 0;
}

// ---- Reports

template <class... Parameters, class... Arguments>
void TAVResLoader::report(void (TAVResLoaderListener::*step)(Parameters...),
                          const Arguments&... arguments) const {
    // The call is direct, so the listener runs in the thread of the update and must itself pass on
    // what belongs to another thread. Without a listener the report is dropped.
    if (m_listener) (m_listener->*step)(arguments...);
}

void TAVResLoader::progress(unsigned long done, unsigned long total, const std::string& name) {
    // The listener takes the total before the part that is done, the reverse of the order here.
    report(&TAVResLoaderListener::onDownload, name, total, done);
}

void TAVResLoader::error(const std::string& text) {
    // The characters belong to `text`, so a listener that wants to keep them must copy them.
    report(&TAVResLoaderListener::onError, text.c_str());
}

std::string TAVResLoader::info() const {
    std::string text = "downloadPatchPath=" + patchFolder() + "\ntempPatchPath=" + patchWorkFolder() +
                       "\ndownloadURL=" + m_downloadURL + "\nfileList:\n";
    for (const std::string& name : m_fileList) text += name + "\n";
    return text;
}
