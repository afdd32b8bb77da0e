#pragma once

#include <cstdint>

/// Sends the game's requests to the server.
class TAVMsgHelper {
public:
    static void sendLogout();
    static void sendSync();
    static void sendMove(int16_t gx, int16_t gy, int64_t mapId);
    static void sendPayOrder(int32_t offerID);
};
