#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Logs in to the chosen region, with the account of the platform.
class TAVMsgLoginRegion : public TAVFieldMsg<TAVMsgLoginRegion, 2> {
public:
    TAVMsgLoginRegion(int32_t clientVersion, int32_t resVersion, int32_t channelID, const std::string& cpID,
                      const std::string& clientVersionName, const std::string& handset,
                      const std::string& imei, const std::string& userID, const std::string& sessionID)
        : TAVFieldMsg(channelID, hex(userID), hex(sessionID), hex(handset), hex(imei), hex(clientVersionName),
                      clientVersion, resVersion, raw(cpID)) {}
};
