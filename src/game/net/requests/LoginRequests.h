#pragma once

#include <cstdint>
#include <string>

/// The requests for logging in, staying connected and logging out.
class LoginRequests {
public:
    // Before the game: regions and characters, over HTTP
    /// Beware: this sets the HTTP address back to `TAVConfig::REGION_URL`. All later HTTP requests go there,
    /// too, until CLoginContext selects a region again.
    static void sendGetRegionInfo();
    /// The platform's ids of the user and of his session. Without a platform: the account's name and its
    /// password.
    static void sendLoginRegion(const std::string& userID, const std::string& sessionID);
    static void sendCreatePlayer(const std::string& name, int32_t sex, int32_t job);
    static void sendDeletePlayer(int32_t playerID);

    // Into the game and out of it
    static void sendLoginGame(int32_t playerID);
    static void sendSync();         ///< The heartbeat.
    static void sendWorldUpdate();  ///< Everything around the player, again.
    static void sendBrowseNotice();
    static void sendLogout();
};
