#pragma once

#include "game/answers/TAVResponse.h"

/// The character is in the game: from now on requests carry its session, the clock follows the server's, and
/// the heartbeat runs.
class TAVResponseLoginGame : public TAVResponse {
public:
    std::string toString() override;  ///< Masks the session, which authorises every request.
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int32_t sesionID = 0;
    bool loginReward = false;  ///< Today's sign-in has been made.
    bool payReward = false;
    int64_t serverTime = 0;  ///< Milliseconds since 1970.

private:
    static void reportPlayer();
};
