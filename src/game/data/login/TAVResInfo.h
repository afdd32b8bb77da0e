#pragma once

#include <cstdint>
#include <string>
#include <vector>

/// The server's answer to the question whether the resources are up to date.
struct TAVResInfo {
    static constexpr int16_t NoAnswer = -99;

    std::string toString() const;
    std::string fileListToString() const;  ///< One line per file.

    int16_t rtCode = 0;
    int32_t resVersion = 0;
    std::string rtText;
    std::string downloadURL1;
    std::string downloadURL2;
    std::string clientDownloadURL;      ///< Where a new client package lies.
    std::vector<std::string> fileList;  ///< The patches to fetch, in order.
};
