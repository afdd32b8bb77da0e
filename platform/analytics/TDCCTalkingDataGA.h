#pragma once

#include <map>
#include <string>

/// Starts the analytics SDK, and reports events that the game itself defines.
class TDCCTalkingDataGA {
public:
    static void onStart(const std::string& appId, const std::string& channelId);
    /// The caller keeps the parameters; null for an event without parameters.
    static void onEvent(const std::string& eventId, const std::map<std::string, std::string>* parameters);
};
