#pragma once

#include <cstdint>
#include <string>

/// The requests for guilds. The way to their maps is in TravelRequests.
class GuildRequests {
public:
    // From outside
    static void sendBrowseGuildList(int32_t page);
    static void sendGetOtherGuildInfo(int32_t guildID);
    static void sendApplyToGuild(int32_t guildID);
    static void sendCreateGuild(const std::string& name);

    // As a member
    static void sendGetMyGuildInfo();
    static void sendBrowseGuildMemberList(int32_t page);
    static void sendGuildDonate(int32_t stone, int32_t wood, int32_t money);
    static void sendLeaveGuild();

    // As a leader
    static void sendBrowseGuildApplyList(int32_t page);
    static void sendAcceptGuildApply(int32_t playerID);
    static void sendRejectGuildApply(int32_t playerID);
    static void sendChangeGuildTittle(int32_t playerID, int8_t title);
    static void sendKickGuildMember(int32_t playerID);
    static void sendModifyNotice(const std::string& notice);
    static void sendUpgradeBuilding(int8_t building, int8_t level);
    static void sendDeleteGuild();

    // The territories that guilds fight for
    static void sendGetGuildBattleList();
    static void sendOccupy(int32_t territoryID);
};
