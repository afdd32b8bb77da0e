#pragma once

#include <map>
#include <string>

/// Starts the analytics SDK and reports events of the game's own choosing.
class TDCCTalkingDataGA {
public:
    static void onStart(const std::string& appId, const std::string& channelId);
    /// The parameters stay the caller's; null stands for none.
    static void onEvent(const std::string& eventId, const std::map<std::string, std::string>* parameters);
};
