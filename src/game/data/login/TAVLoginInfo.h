#pragma once

#include <cstdint>
#include <string>

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"

/// The account's session, from the login server.
class TAVLoginInfo : public TAVIData, public engine::Object {
public:
    /// Leaves out the key and masks the session: with them and the player's id, anybody could send requests
    /// in his name.
    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    std::string m_uid;
    std::string m_key;
    int32_t userSession = 0;
    uint8_t m_serverID = 0;
    std::string m_zone;
    std::string m_channelUID;  ///< The user's id at the distribution channel.
};
