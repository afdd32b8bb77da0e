#pragma once

#include <cstdint>
#include <string>

/// The requests for logging in, staying connected and logging out.
class LoginRequests {
public:
    // Before the game: regions and characters, over HTTP
    /// Beware: it alone goes back to the first address, that of the regions, and what follows over HTTP goes
    /// there as well, until CLoginContext selects a region again.
    static void sendGetRegionInfo();
    /// The account as the platform knows it; without the platform's login a name and its password.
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
