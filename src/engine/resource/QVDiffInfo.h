#pragma once

#include <cstdint>
#include <string>
#include <vector>

class QVDataBlock;

/// One change of the installed resources, as a patch lists it.
struct QVDiffInfo {
    enum Op { Add = 1, Delete = 2, Update = 3 };

    /// Reads entries to the end of the bytes, or to the first invalid one. Returns how many it has read.
    static int readDiffList(const uint8_t* bytes, int size, std::vector<QVDiffInfo>& list);
    int read(QVDataBlock& block);  ///< Returns the bytes it took; -1 when no entry begins here.

    std::string info() const;  ///< For the log.

    int32_t op = 0;
    std::string key;        ///< The file's path in the resource folder.
    std::string sourceMD5;  ///< Before the change; "" when it adds the file.
    std::string targetMD5;  ///< After it; "" when it deletes the file.
};
