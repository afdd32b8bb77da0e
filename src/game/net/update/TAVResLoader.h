#pragma once

#include <stop_token>
#include <string>
#include <vector>

#include "platform/engine/base/Object.h"

class TAVResLoaderListener;
struct TAVResInfo;

/// Brings the installed resources up to date: fetches the archives that the resource check has named, applies
/// one after the other, and installs the database that came with them.
///
/// The main thread says what to fetch, and starts a worker that calls `handlePatchList`. Until this call has
/// returned, nobody else may use the loader or the resources. The listener hears every step on the worker.
class TAVResLoader : public engine::Object {
public:
    static TAVResLoader* instance();
    /// Of the installed resources; 0 without any, or without their version file.
    static int getResVersion();
    static bool hasResources();  ///< Some are installed, whatever their version.

    /// The loader has no reference to the listener, not even a weak one, because it calls it on the worker.
    /// Before the listener is destroyed, it must set null here.
    void setListener(TAVResLoaderListener* listener) { m_listener = listener; }
    TAVResLoaderListener* listener() const { return m_listener; }

    // What to fetch
    void setup(const TAVResInfo& reply);
    void setDownloadURL(const std::string& url) { m_downloadURL = url; }
    void setFileList(const std::vector<std::string>& names) { m_fileList = names; }

    /// Whether the last archive has brought a database that isn't installed yet, because the update broke off
    /// before `updateDB`. Then run `handlePatchList` even with an empty list.
    static bool isDatabaseOutdated();

    /// Runs all steps. Ends at the first failure, which the listener hears of, or soon after `stop`.
    void handlePatchList(const std::stop_token& stop = {});

    // The steps. They return a number below 0 when they have failed
    int downloadPatch(const std::string& name, std::string& path);  ///< Sets `path` to the archive.
    int handlePatch(const std::string& name);
    /// Like `handlePatch`, for an archive in any folder. Fails soon after `stop`.
    int install(const std::string& archive, const std::stop_token& stop = {});
    int updateDB();

    // What the steps report
    void progress(unsigned long done, unsigned long total, const std::string& name);
    void error(const std::string& text);

    std::string info() const;  ///< For developers.

private:
    void deleteForgottenArchives() const;
    template <class... Parameters, class... Arguments>
    void report(void (TAVResLoaderListener::*step)(Parameters...), const Arguments&... arguments) const;

    std::vector<std::string> m_fileList;
    std::string m_downloadURL;
    TAVResLoaderListener* m_listener = nullptr;
    std::stop_token m_stop;  ///< Of the running update.
};
