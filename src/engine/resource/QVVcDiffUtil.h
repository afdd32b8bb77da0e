#pragma once

#include <string>

/// Differences between two versions of a file, in the VCDIFF format.
class QVVcDiffUtil {
public:
    /// Makes the new version from the old one and the difference, and writes it to `output`. Returns 0 when
    /// that worked. A difference without a checksum can be applied to any source, so check the result.
    static int patch(const std::string& source, const std::string& delta, const std::string& output);
    static int patch(const char* source, const char* delta, const char* output);
};
