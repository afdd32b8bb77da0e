#pragma once

#include <string>

/// The requests for developers.
class CheatRequests {
public:
    static void sendCheatCode(const std::string& command);
};
