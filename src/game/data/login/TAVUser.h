#pragma once

#include <cstdint>
#include <string>

#include "game/data/WireRecord.h"

/// A user's account at a distribution channel.
class TAVUser : public WireRecord {
public:
    void fields(FieldVisitor& visit) override;

    std::string m_uid;
    int8_t m_channelId = 0;
    std::string m_channelUid;
    std::string m_zone;
    std::string m_cpId;  ///< The partner who brought the user.
    std::string m_imei;
    int64_t m_createTime = 0;  ///< Milliseconds since 1970.
};
