#pragma once

#include <cstdint>
#include <string>

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"

/// A request from another player, such as a challenge or an invitation.
class TAVReqData : public TAVIData, public engine::Object {
public:
    enum Type : int8_t { PK = 1, InviteToTeam = 2, JoinTeam = 3, Guild = 4 };

    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    int32_t m_id = 0;
    int32_t m_actorId = 0;  ///< The player who asks.
    std::string m_actorName;
    int32_t m_targetId = 0;
    int8_t m_type = 0;
    std::string m_guildName;  ///< Only in the invitation to a guild.
};
