#pragma once

#include <stop_token>

/// What the worker of TAVFullResScene does.
class UnzipRunnable {
public:
    /// Installs the resources that the application carries, unless there are any. Ends with an action of type
    /// `PackageUnpacked`, also when that has failed: the update that follows makes up for it. Soon after
    /// `stop` it ends without one, and the next start begins anew.
    void doUnzipFullRes(const std::stop_token& stop) const;
};
