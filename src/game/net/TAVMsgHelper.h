#pragma once

/// Sends the game's requests to the server.
class TAVMsgHelper {
public:
    static void sendLogout();
};
