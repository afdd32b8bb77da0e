#pragma once

#include <cstdint>
#include <string>

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"

/// The game server's answer to entering the game. Reading it sets the client's clock to the server's time.
class TAVLoginGameInfo : public TAVIData, public engine::Object {
public:
    std::string toString() override;  ///< With the session masked.
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    int32_t sessionId = 0;
    bool isHasCheckInReward = false;
    bool isHasPayReward = false;
    int64_t serverTime = 0;  ///< Milliseconds since 1970.
};
