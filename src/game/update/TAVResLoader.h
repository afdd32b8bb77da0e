#pragma once

/// Brings the installed resources up to date.
class TAVResLoader {
public:
    static int getResVersion();  ///< Of the installed resources; 0 without any.
};
