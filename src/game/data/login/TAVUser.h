#pragma once

#include <cstdint>
#include <string>

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"

/// A user's account at a distribution channel.
class TAVUser : public TAVIData, public engine::Object {
public:
    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    std::string m_uid;
    int8_t m_channelId = 0;
    std::string m_channelUid;
    std::string m_zone;
    std::string m_cpId;  ///< The partner who brought the user.
    std::string m_imei;
    int64_t m_createTime = 0;  ///< Milliseconds since 1970.
};
