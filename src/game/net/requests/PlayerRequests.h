#pragma once

#include <cstdint>
#include <string>

/// The requests for other players, and for names.
class PlayerRequests {
public:
    static void sendBrowseAround();  ///< Who is nearby.
    static void sendGetPlayerInfo(int32_t playerID);
    static void sendReportPlayer(int32_t playerID);
    /// `kind` is a TAVMsgRename::Kind: a player, a pet or a guild.
    static void sendRename(int8_t kind, int32_t id, const std::string& name);
};
