#pragma once

/// What the worker of TAVFullResScene does.
class UnzipRunnable {
public:
    /// Installs the resources that the application carries, unless there are any. Ends with an action of type
    /// `PackageUnpacked`, also when that has failed: the update that follows makes up for it.
    void doUnzipFullRes() const;
};
