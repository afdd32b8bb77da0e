#pragma once

#include <cstdint>

/// Where a resource lies in its big file.
struct QVFileData {
    int32_t hash = 0;  ///< Of its path, as `QVStringUtil::getJavaHashCode` gives it.
    int32_t offset = 0;
    int32_t size = 0;
};
