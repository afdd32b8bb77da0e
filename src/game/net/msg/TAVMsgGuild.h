/*
 * Builds each guild request as an operation number followed by the fields which that operation
 * needs, in the order of the parameters. The text is finished when a factory returns, and there
 * are no setters to change it afterwards. Names and notices pass through `hex`, so their
 * characters can't be taken for separators.
 */
#pragma once

#include "game/net/msg/TAVFieldMsg.h"

/// Everything that guilds do.
class TAVMsgGuild : public TAVFieldMsg<TAVMsgGuild, 58> {
public:
    // These numbers are sent as they stand, right after the message type, so a new value for one
    // changes the request.
    enum Op {
        CreateGuild = 1,
        DeleteGuild = 2,
        Donate = 3,
        ModifyNotice = 4,
        GetMyGuildInfo = 5,
        GetOtherGuildInfo = 6,
        BrowseGuildList = 7,
        BrowseMemberList = 8,
        BrowseApplyList = 9,
        ApplyToGuild = 10,
        AcceptApply = 11,
        RejectApply = 12,
        Leave = 13,
        Kick = 14,
        ChangeTitle = 15,
        UpgradeBuilding = 16,
        GetGuildBattleList = 17,
        Occupy = 18,
    };

    static Ptr createCreateGuild(const std::string& name) { return make(CreateGuild, hex(name)); }
    static Ptr createDeleteGuild() { return make(DeleteGuild); }
    // The amounts are told apart by their position alone: stone 10, wood 20 and money 5 give the
    // fields 58, 3, 10, 20, 5.
    static Ptr createDonate(int32_t stone, int32_t wood, int32_t money) {
        return make(Donate, stone, wood, money);
    }
    static Ptr createModifyNotice(const std::string& notice) { return make(ModifyNotice, hex(notice)); }
    static Ptr createGetMyGuildInfo() { return make(GetMyGuildInfo); }
    static Ptr createGetOtherGuildInfo(int32_t guildID) { return make(GetOtherGuildInfo, guildID); }
    static Ptr createBrowseGuildList(int32_t page) { return make(BrowseGuildList, page); }
    static Ptr createBrowseMemberList(int32_t page) { return make(BrowseMemberList, page); }
    static Ptr createBrowseApplyList(int32_t page) { return make(BrowseApplyList, page); }
    static Ptr createApplyToGuild(int32_t guildID) { return make(ApplyToGuild, guildID); }
    static Ptr createAcceptApply(int32_t playerID) { return make(AcceptApply, playerID); }
    static Ptr createRejectApply(int32_t playerID) { return make(RejectApply, playerID); }
    static Ptr createLeave() { return make(Leave); }
    static Ptr createKick(int32_t playerID) { return make(Kick, playerID); }
    // The title is written as a decimal number and not as a character, although `int8_t` is a
    // character type.
    static Ptr createChangeTitle(int32_t playerID, int8_t title) {
        return make(ChangeTitle, playerID, title);
    }
    static Ptr createUpgradeBuilding(int8_t building, int8_t level) {
        return make(UpgradeBuilding, building, level);
    }
    static Ptr createGetGuildBattleList() { return make(GetGuildBattleList); }
    static Ptr createOccupy(int32_t territoryID) { return make(Occupy, territoryID); }
};
