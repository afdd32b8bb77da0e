/*
 * Records the start and the game's own events, with an event's parameters joined into one
 * argument.
 */
#include "platform/analytics/TDCCTalkingDataGA.h"

#include "platform/analytics/AnalyticsCalls.h"

void TDCCTalkingDataGA::onStart(const std::string& appId, const std::string& channelId) {
    engine::recordAnalyticsCall("TDCCTalkingDataGA::onStart", appId, channelId);
}

void TDCCTalkingDataGA::onEvent(const std::string& eventId,
                                const std::map<std::string, std::string>* parameters) {
    std::string list;
    // Null and an empty map both give "{}". Otherwise the names come sorted, as in "{a: 1, b: 2}".
    if (parameters) {
        for (const auto& [name, value] : *parameters) {
            if (!list.empty()) list += ", ";
            list += name + ": " + value;
        }
    }
    engine::recordAnalyticsCall("TDCCTalkingDataGA::onEvent", eventId, "{" + list + "}");
}
