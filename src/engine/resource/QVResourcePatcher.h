#pragma once

#include <stop_token>
#include <string>
#include <vector>

#include "engine/resource/QVDiffInfo.h"

/// Applies one downloaded archive to the folder of installed resources, on any thread, while nobody else uses
/// that folder.
///
/// A full package is unpacked over the folder, whatever is in it; one without a version leaves the folder's
/// own. A patch has a list of changes, "patch", at its root, and for each the new file, or, where the file
/// only changes, the difference under the file's name and ".p". All that can fail is tried in temporary
/// folders first.
///
/// The folder is whole while it has a file ".version". This goes before anything changes, and comes when
/// everything else is on the disk: who finds none asks for the full package.
class QVResourcePatcher {
public:
    /// `tempFolder`, which ends in "/", is the patcher's own: it is emptied, and left behind. It lies on the
    /// same disk as the resources. After `stop` the patcher ends soon, as in any other trouble; only a patch
    /// that has begun to change the resources is brought to its end.
    explicit QVResourcePatcher(const std::string& tempFolder, const std::stop_token& stop = {});

    /// Throws ResVerifyFileException when a file isn't what it should be before or after its change. Any
    /// other trouble, such as a damaged archive, is a std::exception. The resources are as they were then, or
    /// have no version.
    void patch(const std::string& zipPath, const std::string& resourceFolder);

    /// Compares all files that ".flist" names with the checksums there. 0; -1 at the first difference, and
    /// when the list ends too soon. Without a list there is nothing to compare.
    static int verifyAllResFile(const std::string& resourceFolder);

    // The steps of a patch, for developers
    void setResourceFolder(const std::string& folder) { m_resourceFolder = folder; }  ///< Ends in "/".
    void handleOp(const std::vector<QVDiffInfo>& list);      ///< Makes the new versions of changed files.
    void commitChange(const std::vector<QVDiffInfo>& list);  ///< Brings everything into the resource folder.
    void cleanupTempPath() const;                            ///< Nothing of the patch is left behind.

private:
    enum class When { Before, Prepared, After };

    void doUnzip() const;
    void doPatch();
    void setupTempPath();
    void unzipPatchFile() const;
    std::vector<QVDiffInfo> loadDiffInfoList() const;
    void checkMD5(const std::vector<QVDiffInfo>& list, When when) const;
    void endIfStopped() const;
    void handleUpdateOp(const QVDiffInfo& diff) const;
    std::string preparedFile(const QVDiffInfo& diff) const;  ///< Where the new version of a file waits.
    std::string takeVersion(std::vector<QVDiffInfo>& list) const;
    void commitFile(const QVDiffInfo& diff) const;
    void commitDelete(const QVDiffInfo& diff) const;
    std::string installedVersion() const;  ///< "" without one.
    void withdrawVersion() const;
    void publishVersion(const std::string& version) const;

    const std::stop_token m_stop;
    const std::string m_tempFolder;
    const std::string m_patchFolder;   ///< The archive's files.
    const std::string m_resultFolder;  ///< New versions of changed files.
    std::string m_zipPath;
    std::string m_resourceFolder;
};
