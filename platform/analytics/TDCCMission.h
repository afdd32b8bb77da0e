#pragma once

#include <string>

/// How missions go: begun, completed, or failed and why.
class TDCCMission {
public:
    static void onBegin(const std::string& mission);
    static void onCompleted(const std::string& mission);
    static void onFailed(const std::string& mission, const std::string& cause);
};
