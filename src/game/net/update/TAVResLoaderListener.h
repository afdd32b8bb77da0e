#pragma once

#include <string>

/// Hears from TAVResLoader what it is doing, on the loader's worker thread.
class TAVResLoaderListener {
public:
    virtual ~TAVResLoaderListener() = default;

    // What ended the update, in words for the player
    virtual void onError(const char* /*text*/) {}
    virtual void onVerifyError(const char* /*text*/) {}  ///< Only installing the full package helps.

    // Each archive in turn
    virtual void onDownloadStart(const std::string& /*path*/) {}
    virtual void onDownload(const std::string& /*name*/, unsigned long /*total*/, unsigned long /*done*/) {}
    virtual void onDownloadComplete(const std::string& /*path*/) {}
    virtual void onPatchStart(const std::string& /*path*/) {}
    virtual void onPatchComplete(const std::string& /*path*/) {}

    // The database, and the end
    virtual void onSetupDBStart() {}
    virtual void onSetupDBComplete() {}
    virtual void onComplete() {}
};
