#pragma once

#include <cstdint>
#include <string>
#include <vector>

class CBattlePlan;

/// Sends the game's requests: one operation for each thing that a player does or asks for.
///
/// They return at once, and may be called from any thread. The answer is a TAVResponse, which takes effect on
/// the main thread. Nothing is checked here: the server decides.
///
/// One more request takes a message in `msg/`, which says in what order its fields travel (TAVFieldMsg.h
/// tells how), and an operation here that sends it. Its answer is a class in `response/`, which reads the
/// reply field by field and shows it, and a line in the table of TAVControlDecoder.cpp, by which the answer's
/// id finds that class. A good model is TAVResponsePet; the server's half is told in services/README.md.
class TAVMsgHelper {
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
    static void sendLogout();
    static void sendSync();  ///< The heartbeat.
    static void sendWorldUpdate();
    static void sendBrowseNotice();

    // The world
    static void sendMove(int16_t gx, int16_t gy, int64_t mapID);
    /// A TAVMsgJump::JumpType, and what belongs to it.
    static void sendJump(int32_t type, int32_t a, int16_t b, int16_t c);
    static void sendWorldJump(int32_t mapID, int16_t gx, int16_t gy);
    static void sendJumpDungeonIn(int32_t dungeonID);
    static void sendJumpDungeonOut(int32_t dungeonID);
    static void sendJumpInGuild(int32_t guildID);
    static void sendJumpOutGuildMap();
    static void sendJumpOutGUild(int32_t playerID);  ///< To that player.
    static void sendJumpInGuildBattle(int32_t guildID);
    static void sendJumpOutGuildBattle();
    static void sendFindPath(int32_t fromMap, int32_t toMap);
    static void sendBrowseAround();
    static void sendGetPlayerInfo(int32_t playerID);
    static void sendReportPlayer(int32_t playerID);
    static void sendRename(int8_t kind, int32_t id, const std::string& name);  ///< A TAVMsgRename::Kind.

    // Bag and equipment
    static void sendBindItem(int32_t itemID, int16_t slot);
    static void sendBuyBag(int8_t count);
    static void sendUseItem(int32_t itemID, int16_t slot);
    static void sendUsePetItem(int32_t petID, int32_t itemID, int16_t slot);
    static void sendEquipItem(int32_t itemID, int16_t slot);
    static void sendUnEquipItem(int32_t itemID, int16_t slot);
    static void sendMakeItem(int32_t formulaID, bool buyMaterials);
    static void sendImproveItem(int16_t slot, int32_t itemID);
    static void sendGemLoad(int16_t equipmentSlot, int16_t gemSlot, uint8_t hole);
    static void sendGemUnload(int16_t equipmentSlot, uint8_t hole);

    // Skills
    static void sendPlayerLearnSkill(int32_t skillID);
    static void sendPetLearnSkill(int32_t petID, int32_t skillID);
    static void sendSetPlayerAutoSkill(const std::vector<int32_t>& skillIDs);
    static void sendSetPetAutoSkill(int32_t petID, const std::vector<int32_t>& skillIDs);

    // Pets
    static void setPetRemove(int32_t petID);
    static void sendSetBattlePet(int8_t position, int32_t petID);
    static void sendUnsetBattlePet(int32_t petID);
    static void sendAddPetCount();
    static void sendImprove(int32_t petID, int32_t targetModelID, const std::vector<int32_t>& materialIDs);
    static void sendBrowseWiki();
    static void sendGetWikiReward();

    // Shops of the world
    static void sendBrowseItemShop(int32_t shopID);
    static void sendBrowseShop(int32_t shopID);
    static void sendBuyShop(int32_t shopID, int32_t goodID, int16_t count);
    static void sendBuyShopItem(int32_t shopID, int32_t goodID, int8_t count);
    static void sendExchangeShop(int32_t shopID, int32_t goodID, int16_t count);
    static void sendSellItem(int16_t slot, int32_t count);  ///< At most 127.
    static void sendBrowseWorldBuff(int32_t buffID);
    static void sendBuyWorldBuff(int32_t buffID, int32_t count);

    // The trade house
    static void sendSellItem(int16_t slot, int8_t count, int32_t price, int32_t itemID);
    static void sendBuyGood(int32_t goodID);
    static void sendTradeCancel(int32_t goodID);
    static void sendGetTradeMoney(int32_t goodID);
    static void sendBrowseGood(int8_t zero, int8_t type, const std::string& keyword, int32_t fromLevel,
                               int32_t toLevel, int32_t grade, int32_t lastID, int32_t count);
    static void sendBrowseGood(int32_t count);
    static void sendBrowseMyGood();

    // Real money, gifts and rewards
    static void sendBrowePayInfo();
    static void sendPayOrder(int32_t payID);
    static void sendExchangCode(const std::string& code);
    static void sendCheckIn();
    static void sendGetOnlienReward();
    static void sendPrayerOne();
    static void sendPrayerTen();
    static void sendDonate(int32_t times);
    static void sendDonateGetReward();

    // Missions, dungeons and the day
    static void sendMission(int16_t op, int32_t missionID);  ///< A TAVMsgMission::Op.
    static void sendGetDungeonRewrad(int32_t dungeonID);
    static void sendBuyChallengeCount(int32_t dungeonID);
    static void sendBuyDungeonEnergy();
    static void sendSweepDungeon(int32_t dungeonID);
    static void sendBrowseActivity();
    static void sendBrowseDailyTarget();
    static void sendGetDailyTargetReward(int32_t targetID);

    // Battles
    static void sendBattleStartPvE(int32_t monsterGroup, int32_t npcIndex);
    static void sendBattleStartPvP(int32_t playerID);
    static void sendForcePKStart(int32_t playerID);  ///< Without asking.
    static void sendRequestPK(int32_t playerID);
    static void sendAcceptPK(int32_t playerID);
    static void sendBattlePlan(const CBattlePlan& plan, int8_t round);
    static void sendReborn();
    static void sendTown();
    static void sendBrowseChallengeLadder();
    static void sendChallengeLadder(int32_t opponentID);
    static void sendGetBattleLog();
    static void sendBrowseTopLadder();
    static void sendGetBattleData(int32_t battleID);
    static void sendBrowseWorldBossRank();

    // Teams
    static void sendReqJoin(int32_t playerID);
    static void sendReqInvite(int32_t playerID);
    static void sendAcceptReqJoin(int32_t playerID);
    static void sendAcceptReqInvite(int32_t playerID);
    static void sendLeave(int32_t playerID);
    static void sendKick(int32_t playerID);
    static void sendAppoint(int32_t playerID);
    static void sendFollow(int32_t playerID);
    static void sendUnFollow(int32_t playerID);
    static void sendDissolve(int32_t playerID);

    // Friends, chat and mail
    static void sendAddRelation(int32_t kind, int32_t playerID);  ///< A TAVMsgRelation::Kind.
    static void sendRemoveRelation(int32_t playerID);
    static void sendBrowseRelation();
    static void sendChat(int8_t channel, int32_t targetID, const std::string& message);
    static void sendMail(const std::string& receiver, const std::string& title, const std::string& message);
    static void sendReadMail(int32_t mailID);
    static void sendAcceptMail(int32_t mailID);
    static void sendDeleteMail(int32_t mailID);
    static void sendBrowseMail(int32_t searchType, int32_t count, int32_t lastMailID, int32_t senderType);
    static void sendGMMail(int32_t gmMailType, const std::string& message);

    // Guilds
    static void sendCreateGuild(const std::string& name);
    static void sendDeleteGuild();
    static void sendGuildDonate(int32_t stone, int32_t wood, int32_t money);
    static void sendModifyNotice(const std::string& notice);
    static void sendGetMyGuildInfo();
    static void sendGetOtherGuildInfo(int32_t guildID);
    static void sendBrowseGuildList(int32_t page);
    static void sendBrowseGuildMemberList(int32_t page);
    static void sendBrowseGuildApplyList(int32_t page);
    static void sendApplyToGuild(int32_t guildID);
    static void sendAcceptGuildApply(int32_t playerID);
    static void sendRejectGuildApply(int32_t playerID);
    static void sendLeaveGuild();
    static void sendKickGuildMember(int32_t playerID);
    static void sendChangeGuildTittle(int32_t playerID, int8_t title);
    static void sendUpgradeBuilding(int8_t building, int8_t level);
    static void sendGetGuildBattleList();
    static void sendOccupy(int32_t territoryID);

    // Asked for by the views, and not offered by the server: nothing is sent
    static void sendRejectMail(int32_t /*mailID*/) {}
    static void sendComposePet(int32_t /*a*/, int32_t /*b*/, int32_t /*c*/, int32_t /*d*/) {}
    static void sendResetTalentPet(int32_t /*a*/, int32_t /*b*/) {}
    static void sendResetLevelPet(int32_t /*a*/) {}
    static void sendPetRemoveSkill(int32_t /*a*/, int32_t /*b*/) {}
    static void sendEat(int32_t /*a*/, const std::vector<int32_t>& /*ids*/) {}

    // Developers
    static void sendCheatCode(const std::string& command);
};
