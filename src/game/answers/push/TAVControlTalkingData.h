/*
 * Declares one message for all analytics events; the fields are a flat union of what the types
 * need.
 */
#pragma once

#include <map>
#include <string>

#include "game/net/TAVControl.h"

/// An event that the client passes on to the analytics.
class TAVControlTalkingData : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    enum Type : uint8_t {
        Level = 1,
        Purchase = 2,
        Use = 3,
        MissionBegin = 4,
        MissionComplete = 5,
        MissionFail = 6,
        Event = 7,
        Reward = 8,
    };

    // Tells which of the fields below count; those of other types keep their defaults.
    uint8_t m_tdType = 0;
    int32_t m_level = 0;
    std::string m_itemName;
    int32_t m_itemCount = 0;
    int32_t price = 0;
    std::string m_missionName;
    std::string m_failCase;
    std::string m_eventId;
    // Each key occurs once, and iteration goes in key order, not in the order of arrival.
    std::map<std::string, std::string> eventParams;
    int32_t rewardID = 0;
    std::string rewardText;
};
