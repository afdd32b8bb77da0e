#pragma once

#include <cstdint>
#include <string>

/// The requests for other players, and for names.
class PlayerRequests {
public:
    static void sendBrowseAround();  ///< Who is nearby.
    static void sendGetPlayerInfo(int32_t playerID);
    static void sendReportPlayer(int32_t playerID);
    /// A TAVMsgRename::Kind: pets and guilds, too.
    static void sendRename(int8_t kind, int32_t id, const std::string& name);
};
