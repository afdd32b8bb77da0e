#pragma once

#include <stop_token>
#include <string>
#include <vector>

#include "engine/resource/QVDiffInfo.h"

/// Applies one downloaded archive to the folder of installed resources, on any thread, while nobody else uses
/// that folder.
///
/// A full package is unpacked over the folder. When it has no file ".version", the folder keeps its own. A
/// patch has a list of changes, the file "patch" at its root. For a new file it has the file itself. For a
/// changed file it has only the difference, in a file with ".p" added to the name. All steps that can fail
/// are tried in temporary folders first.
///
/// The folder is complete while it has a file ".version". The patcher deletes this file before it changes
/// anything, and writes it again when everything else is on the disk. When the file is missing, the client
/// asks for the full package.
class QVResourcePatcher {
public:
    /// `tempFolder` ends in "/" and lies on the same disk as the resources. Nobody else uses it: the patcher
    /// empties it first, and doesn't delete it at the end. After a request to `stop` the patcher soon throws,
    /// as after any other failure. Only a patch that has begun to change the resources is still completed.
    explicit QVResourcePatcher(const std::string& tempFolder, const std::stop_token& stop = {});

    /// Throws ResVerifyFileException when a file has the wrong content before or after its change. After any
    /// other failure, such as a damaged archive, it throws another std::exception. The resources are then
    /// unchanged, or have no ".version".
    void patch(const std::string& zipPath, const std::string& resourceFolder);

    /// Compares the files that are listed in ".flist" with their checksums. Returns -1 at the first
    /// difference, and when the list ends too soon, else 0. Without a list it returns 0.
    static int verifyAllResFile(const std::string& resourceFolder);

    // The steps of a patch, for developers
    void setResourceFolder(const std::string& folder) { m_resourceFolder = folder; }  ///< Ends in "/".
    void handleOp(const std::vector<QVDiffInfo>& list);      ///< Makes the new versions of changed files.
    void commitChange(const std::vector<QVDiffInfo>& list);  ///< Brings everything into the resource folder.
    void cleanupTempPath() const;                            ///< Deletes the temporary files.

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
