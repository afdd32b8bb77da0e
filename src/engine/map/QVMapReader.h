#pragma once

#include <string>

/// Reads the binary file of a map.
class QVMapReader {
public:
    static std::string readMapName(const std::string& path);  ///< "" when the file can't be read.
};
