/*
 * Sends the guild requests, each as one TAVMsgGuild that is built by a factory and passed straight
 * to send. The functions return nothing and keep no state, so a caller learns nothing about the
 * outcome from the call itself.
 */
#include "game/net/requests/GuildRequests.h"

#include "game/net/msg/TAVMsgGuild.h"
#include "game/net/requests/Send.h"

void GuildRequests::sendBrowseGuildList(int32_t page) {
    // The lists come page by page, and it is the caller who keeps track of the page.
    send(*TAVMsgGuild::createBrowseGuildList(page));
}

void GuildRequests::sendGetOtherGuildInfo(int32_t guildID) {
    send(*TAVMsgGuild::createGetOtherGuildInfo(guildID));
}

void GuildRequests::sendApplyToGuild(int32_t guildID) {
    send(*TAVMsgGuild::createApplyToGuild(guildID));
}

void GuildRequests::sendCreateGuild(const std::string& name) {
    send(*TAVMsgGuild::createCreateGuild(name));
}

void GuildRequests::sendGetMyGuildInfo() {
    // Needs no guild ID, unlike the request for another guild.
    send(*TAVMsgGuild::createGetMyGuildInfo());
}

void GuildRequests::sendBrowseGuildMemberList(int32_t page) {
    send(*TAVMsgGuild::createBrowseMemberList(page));
}

void GuildRequests::sendGuildDonate(int32_t stone, int32_t wood, int32_t money) {
    // Three int32_t amounts in a row, so their order matters: 100, 50, 0 gives 100 stone, 50 wood
    // and no money.
    send(*TAVMsgGuild::createDonate(stone, wood, money));
}

void GuildRequests::sendLeaveGuild() {
    send(*TAVMsgGuild::createLeave());
}

void GuildRequests::sendBrowseGuildApplyList(int32_t page) {
    send(*TAVMsgGuild::createBrowseApplyList(page));
}

void GuildRequests::sendAcceptGuildApply(int32_t playerID) {
    // The applicant is named by player ID, not by a place in the list, so the request still means
    // the same player if the list has changed.
    send(*TAVMsgGuild::createAcceptApply(playerID));
}

void GuildRequests::sendRejectGuildApply(int32_t playerID) {
    send(*TAVMsgGuild::createRejectApply(playerID));
}

void GuildRequests::sendChangeGuildTittle(int32_t playerID, int8_t title) {
    send(*TAVMsgGuild::createChangeTitle(playerID, title));
}

void GuildRequests::sendKickGuildMember(int32_t playerID) {
    send(*TAVMsgGuild::createKick(playerID));
}

void GuildRequests::sendModifyNotice(const std::string& notice) {
    send(*TAVMsgGuild::createModifyNotice(notice));
}

void GuildRequests::sendUpgradeBuilding(int8_t building, int8_t level) {
    // The level goes out as given; nothing is added to it here, so the caller must pass the number
    // that the message needs.
    send(*TAVMsgGuild::createUpgradeBuilding(building, level));
}

void GuildRequests::sendDeleteGuild() {
    send(*TAVMsgGuild::createDeleteGuild());
}

void GuildRequests::sendGetGuildBattleList() {
    send(*TAVMsgGuild::createGetGuildBattleList());
}

void GuildRequests::sendOccupy(int32_t territoryID) {
    send(*TAVMsgGuild::createOccupy(territoryID));
}
