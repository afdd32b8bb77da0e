#pragma once

#include <stop_token>

/// What the worker of TAVFullResScene does.
class UnzipRunnable {
public:
    /// Installs the resources that the application carries, unless some are installed already. Then posts an
    /// action of type `PackageUnpacked`, even after a failure: the update that follows repairs it. After
    /// `stop` it ends soon and posts nothing, and the next start of the game begins anew.
    void doUnzipFullRes(const std::stop_token& stop) const;
};
