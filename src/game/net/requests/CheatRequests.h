#pragma once

#include <string>

/// The part of TAVMsgHelper for developers.
class CheatRequests {
public:
    static void sendCheatCode(const std::string& command);
};
