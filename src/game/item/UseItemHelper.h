#pragma once

/// Uses items, several at once if need be.
class UseItemHelper {
public:
    static UseItemHelper* instance();

    int pendingUseCount = 1;  ///< Answers that are still to come.
};
