#pragma once

/// Uses items, several at once if need be.
class UseItemHelper {
public:
    static UseItemHelper* instance();
    void clear() { pendingUseCount = 1; }

    int pendingUseCount = 1;  ///< Answers that are still to come.
};
