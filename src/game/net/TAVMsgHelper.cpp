/*
 * Turns the client's actions into messages and hands them to TAVNetwork. A typical operation
 * builds one message, directly or through a create function of its class, and passes it to the
 * local `send`, which uses the socket unless told otherwise. Region info, region login and the
 * creating and deleting of characters go over HTTP instead. Starting a PvE battle and sending a
 * battle plan also change the timing of TAVSyncManager, so that the outcome arrives sooner. The
 * operations return nothing, so a caller cannot learn from them how a request fared.
 */
#include "game/net/TAVMsgHelper.h"

#include "game/data/config/TAVConfig.h"
#include "game/data/phone/AndroidSDKHelper.h"
#include "game/data/player/OwnCharacter.h"
#include "game/net/TAVNetwork.h"
#include "game/net/TAVSyncManager.h"
#include "game/net/login/CLoginContext.h"
#include "game/net/msg/MsgCheckIn.h"
#include "game/net/msg/MsgGetPlayerInfo.h"
#include "game/net/msg/TAVMsgAround.h"
#include "game/net/msg/TAVMsgBag.h"
#include "game/net/msg/TAVMsgBattlePlan.h"
#include "game/net/msg/TAVMsgBattleStart.h"
#include "game/net/msg/TAVMsgBrowseActivity.h"
#include "game/net/msg/TAVMsgBrowseItemShop.h"
#include "game/net/msg/TAVMsgBrowseNotice.h"
#include "game/net/msg/TAVMsgChat.h"
#include "game/net/msg/TAVMsgCheatCode.h"
#include "game/net/msg/TAVMsgCreatePayOrder.h"
#include "game/net/msg/TAVMsgCreatePlayer.h"
#include "game/net/msg/TAVMsgDailyTarget.h"
#include "game/net/msg/TAVMsgDeletePlayer.h"
#include "game/net/msg/TAVMsgDonate.h"
#include "game/net/msg/TAVMsgDungeon.h"
#include "game/net/msg/TAVMsgExchangeCode.h"
#include "game/net/msg/TAVMsgFindPath.h"
#include "game/net/msg/TAVMsgGem.h"
#include "game/net/msg/TAVMsgGetOnlineReward.h"
#include "game/net/msg/TAVMsgGetPayInfo.h"
#include "game/net/msg/TAVMsgGetRegionInfo.h"
#include "game/net/msg/TAVMsgGuild.h"
#include "game/net/msg/TAVMsgImproveItem.h"
#include "game/net/msg/TAVMsgItemShop.h"
#include "game/net/msg/TAVMsgJump.h"
#include "game/net/msg/TAVMsgLadder.h"
#include "game/net/msg/TAVMsgLoginGame.h"
#include "game/net/msg/TAVMsgLoginRegion.h"
#include "game/net/msg/TAVMsgLogout.h"
#include "game/net/msg/TAVMsgMail.h"
#include "game/net/msg/TAVMsgMakeItem.h"
#include "game/net/msg/TAVMsgMission.h"
#include "game/net/msg/TAVMsgMove.h"
#include "game/net/msg/TAVMsgPK.h"
#include "game/net/msg/TAVMsgPet.h"
#include "game/net/msg/TAVMsgPrayer.h"
#include "game/net/msg/TAVMsgReborn.h"
#include "game/net/msg/TAVMsgRelation.h"
#include "game/net/msg/TAVMsgRename.h"
#include "game/net/msg/TAVMsgReport.h"
#include "game/net/msg/TAVMsgSellItem.h"
#include "game/net/msg/TAVMsgSetAutoSkill.h"
#include "game/net/msg/TAVMsgSkill.h"
#include "game/net/msg/TAVMsgSync.h"
#include "game/net/msg/TAVMsgTeam.h"
#include "game/net/msg/TAVMsgTradeHouse.h"
#include "game/net/msg/TAVMsgWiki.h"
#include "game/net/msg/TAVMsgWorldBoss.h"
#include "game/net/msg/TAVMsgWorldBuff.h"
#include "game/net/msg/TAVMsgWorldUpdate.h"
#include "platform/engine/base/Log.h"

using engine::log;

namespace {

// Seconds. What comes of a battle command arrives with the next heartbeat: that one hurries.
constexpr float kSoon = 0.1f;
// The time between heartbeats once a PvE battle has been started, while kSoon applies to the next
// one alone.
constexpr float kBattleHeartbeat = 2;

// Many callers pass temporaries that die when their statement ends, so nothing may hold on to
// `msg` by reference after `sendMsg` returns. Leaving out the mode means the game socket, so a
// request made before the game has to name Http.
void send(const TAVMsg& msg, TAVNetwork::Mode mode = TAVNetwork::Socket) {
    TAVNetwork::instance()->sendMsg(msg, mode);
}

}  // namespace

// Before the game: regions and characters, over HTTP

void TAVMsgHelper::sendGetRegionInfo() {
    TAVNetwork::instance()->initHTTP(TAVConfig::REGION_URL);  // It may point to a chosen region still.
    send(TAVMsgGetRegionInfo(), TAVNetwork::Http);
}

// The user and session come from the caller here, not from CLoginContext as in the character
// requests below. The other values describe the client and come from AndroidSDKHelper and
// TAVConfig.
void TAVMsgHelper::sendLoginRegion(const std::string& userID, const std::string& sessionID) {
    send(TAVMsgLoginRegion(AndroidSDKHelper::getClientVersionCode(), TAVConfig::RES_VERSION,
                           TAVConfig::CHANNEL_ID, TAVConfig::CP_ID, AndroidSDKHelper::getClientVersionName(),
                           TAVConfig::HANDSET, TAVConfig::IMEI, userID, sessionID),
         TAVNetwork::Http);
}

// Reads the session and the UID from CLoginContext, which must hold them by now. The message takes
// the session before the UID, the reverse of the order in the region login.
void TAVMsgHelper::sendCreatePlayer(const std::string& name, int32_t sex, int32_t job) {
    const CLoginContext* login = CLoginContext::instance();
    send(TAVMsgCreatePlayer(login->getLoginSessionID(), login->getLoginUID(), TAVConfig::CP_ID, name, sex,
                            job),
         TAVNetwork::Http);
}

void TAVMsgHelper::sendDeletePlayer(int32_t playerID) {
    CLoginContext* login = CLoginContext::instance();
    send(TAVMsgDeletePlayer(login->getLoginSessionID(), login->getLoginUID(), playerID), TAVNetwork::Http);
    login->setDeletePlayer(playerID);
}

// Into the game and out of it

void TAVMsgHelper::sendLoginGame(int32_t playerID) {
    const CLoginContext* login = CLoginContext::instance();
    // Goes over the socket, unlike the character requests above, so from here on the connection to
    // the game server is needed. The player comes first in this message, while TAVMsgDeletePlayer
    // takes it last.
    send(TAVMsgLoginGame(playerID, login->getLoginSessionID(), login->getLoginUID()));
}

void TAVMsgHelper::sendLogout() {
    send(TAVMsgLogout());
}

void TAVMsgHelper::sendSync() {
    // The timestamp is read at the moment of sending, so each heartbeat reports what OwnCharacter
    // holds by then.
    send(TAVMsgSync(OwnCharacter::lastTimeStamp()));
}

void TAVMsgHelper::sendWorldUpdate() {
    send(TAVMsgWorldUpdate());
}

void TAVMsgHelper::sendBrowseNotice() {
    send(TAVMsgBrowseNotice());
}

// The world

void TAVMsgHelper::sendMove(int16_t gx, int16_t gy, int64_t mapID) {
    send(TAVMsgMove(gx, gy, mapID));
}

void TAVMsgHelper::sendJump(int32_t type, int32_t a, int16_t b, int16_t c) {
    // `type` must be one of the JumpType values, since the cast lets through whatever int it is
    // given. For WorldMap, the three arguments of `init` are the map, gx and gy.
    TAVMsgJump msg(static_cast<TAVMsgJump::JumpType>(type));
    msg.init(a, b, c);
    send(msg);
}

// Goes through the general form: map 7 at (12, 30) becomes a WorldMap jump with the arguments 7,
// 12 and 30. The map ID has 32 bits here, against 64 in sendMove.
void TAVMsgHelper::sendWorldJump(int32_t mapID, int16_t gx, int16_t gy) {
    sendJump(TAVMsgJump::WorldMap, mapID, gx, gy);
}

void TAVMsgHelper::sendJumpDungeonIn(int32_t dungeonID) {
    send(*TAVMsgJump::createDungeonIn(dungeonID));
}

void TAVMsgHelper::sendJumpDungeonOut(int32_t dungeonID) {
    send(*TAVMsgJump::createDungeonOut(dungeonID));
}

void TAVMsgHelper::sendJumpInGuild(int32_t guildID) {
    send(*TAVMsgJump::createJumpInGuild(guildID));
}

void TAVMsgHelper::sendJumpOutGuildMap() {
    send(*TAVMsgJump::createJumpOutGuild());
}

// Builds the createFriend jump, which is aimed at a player. The request to leave the guild's map
// is sendJumpOutGuildMap.
void TAVMsgHelper::sendJumpOutGUild(int32_t playerID) {
    send(*TAVMsgJump::createFriend(playerID));
}

void TAVMsgHelper::sendJumpInGuildBattle(int32_t guildID) {
    send(*TAVMsgJump::createJumpInGuildBattle(guildID));
}

void TAVMsgHelper::sendJumpOutGuildBattle() {
    send(*TAVMsgJump::createJumpOutGuildBattle());
}

void TAVMsgHelper::sendFindPath(int32_t fromMap, int32_t toMap) {
    send(TAVMsgFindPath(fromMap, toMap));
}

void TAVMsgHelper::sendBrowseAround() {
    send(TAVMsgAround());
}

void TAVMsgHelper::sendGetPlayerInfo(int32_t playerID) {
    send(*MsgGetPlayerInfo::createBrowsePlayerInfo(playerID));
}

void TAVMsgHelper::sendReportPlayer(int32_t playerID) {
    send(*TAVMsgReport::createReportPlayer(playerID));
}

void TAVMsgHelper::sendRename(int8_t kind, int32_t id, const std::string& name) {
    send(*TAVMsgRename::createMsgRename(kind, id, name));
}

// Bag and equipment

void TAVMsgHelper::sendBindItem(int32_t itemID, int16_t slot) {
    send(*TAVMsgBag::createBindingItemMsg(itemID, slot));
}

void TAVMsgHelper::sendBuyBag(int8_t count) {
    send(*TAVMsgBag::createBuyBag(count));
}

void TAVMsgHelper::sendUseItem(int32_t itemID, int16_t slot) {
    send(*TAVMsgBag::createUseItemMsg(itemID, slot));
}

// The same message as in sendUseItem, with the pet as a third argument: petID moves from first
// place to last.
void TAVMsgHelper::sendUsePetItem(int32_t petID, int32_t itemID, int16_t slot) {
    send(*TAVMsgBag::createUseItemMsg(itemID, slot, petID));
}

// createEquipMsg and createUnequipMsg take the slot first, whereas the binding and use messages
// take the item first. Both values are integers, so a swap still compiles.
void TAVMsgHelper::sendEquipItem(int32_t itemID, int16_t slot) {
    log("TAVMsgHelper::sendEquipItem !!!!");
    send(*TAVMsgBag::createEquipMsg(slot, itemID));
}

void TAVMsgHelper::sendUnEquipItem(int32_t itemID, int16_t slot) {
    send(*TAVMsgBag::createUnequipMsg(slot, itemID));
}

void TAVMsgHelper::sendMakeItem(int32_t formulaID, bool buyMaterials) {
    send(TAVMsgMakeItem(formulaID, buyMaterials));
}

void TAVMsgHelper::sendImproveItem(int16_t slot, int32_t itemID) {
    send(TAVMsgImproveItem(slot, itemID));
}

// The three arguments are integers that convert silently, so their order has to be kept: the slot
// of the equipment, the slot of the gem, then the hole. Unloading needs only the equipment and the
// hole.
void TAVMsgHelper::sendGemLoad(int16_t equipmentSlot, int16_t gemSlot, uint8_t hole) {
    send(*TAVMsgGem::createMsgGemLoad(equipmentSlot, gemSlot, hole));
}

void TAVMsgHelper::sendGemUnload(int16_t equipmentSlot, uint8_t hole) {
    send(*TAVMsgGem::createMsgGemunLoad(equipmentSlot, hole));
}

// Skills

void TAVMsgHelper::sendPlayerLearnSkill(int32_t skillID) {
    send(*TAVMsgSkill::createPlayerLearnSkill(skillID));
}

void TAVMsgHelper::sendPetLearnSkill(int32_t petID, int32_t skillID) {
    send(*TAVMsgSkill::createPetLearnSkill(petID, skillID));
}

void TAVMsgHelper::sendSetPlayerAutoSkill(const std::vector<int32_t>& skillIDs) {
    send(*TAVMsgSetAutoSkill::createPlayerSetAutoSkill(skillIDs));
}

void TAVMsgHelper::sendSetPetAutoSkill(int32_t petID, const std::vector<int32_t>& skillIDs) {
    send(*TAVMsgSetAutoSkill::createPetSetAutoSkill(petID, skillIDs));
}

// Pets

void TAVMsgHelper::setPetRemove(int32_t petID) {
    // Only sends the request: the client's own record of the pet is not touched here.
    send(*TAVMsgPet::createRemovePet(petID));
}

void TAVMsgHelper::sendSetBattlePet(int8_t position, int32_t petID) {
    send(*TAVMsgPet::createSetBattlePet(position, petID));
}

void TAVMsgHelper::sendUnsetBattlePet(int32_t petID) {
    send(*TAVMsgPet::createUnsetBattlePet(petID));
}

void TAVMsgHelper::sendAddPetCount() {
    send(*TAVMsgPet::createAddPetCount());
}

// The pet to improve comes first, then the target model. Both are 32-bit IDs, which the compiler
// cannot tell apart.
void TAVMsgHelper::sendImprove(int32_t petID, int32_t targetModelID,
                               const std::vector<int32_t>& materialIDs) {
    send(*TAVMsgPet::createImprove(petID, targetModelID, materialIDs));
}

// Browsing and claiming the reward share one message class and differ only in the operation given
// to it.
void TAVMsgHelper::sendBrowseWiki() {
    send(TAVMsgWiki(TAVMsgWiki::Browse));
}

void TAVMsgHelper::sendGetWikiReward() {
    send(TAVMsgWiki(TAVMsgWiki::GetReward));
}

// Shops of the world

void TAVMsgHelper::sendBrowseItemShop(int32_t shopID) {
    send(TAVMsgBrowseItemShop(shopID));
}

// Uses TAVMsgItemShop, as buying and exchanging do below. sendBrowseItemShop has a message class
// of its own, so the two are separate requests.
void TAVMsgHelper::sendBrowseShop(int32_t shopID) {
    send(*TAVMsgItemShop::createBrowse(shopID));
}

void TAVMsgHelper::sendBuyShop(int32_t shopID, int32_t goodID, int16_t count) {
    send(*TAVMsgItemShop::createBuy(shopID, goodID, count));
}

// Builds the same purchase as sendBuyShop but takes the count as int8_t, which holds at most 127.
// A larger order needs the 16-bit count of sendBuyShop.
void TAVMsgHelper::sendBuyShopItem(int32_t shopID, int32_t goodID, int8_t count) {
    send(*TAVMsgItemShop::createBuy(shopID, goodID, count));
}

void TAVMsgHelper::sendExchangeShop(int32_t shopID, int32_t goodID, int16_t count) {
    send(*TAVMsgItemShop::createExchange(shopID, goodID, count));
}

// The count travels as a signed byte, so callers must keep it within 127. The overload with four
// arguments offers an item in the trade house at a price; this one names no price.
void TAVMsgHelper::sendSellItem(int16_t slot, int32_t count) {
    send(TAVMsgSellItem(slot, static_cast<int8_t>(count)));
}

void TAVMsgHelper::sendBrowseWorldBuff(int32_t buffID) {
    send(*TAVMsgWorldBuff::createBrowseWorldBuff(buffID));
}

void TAVMsgHelper::sendBuyWorldBuff(int32_t buffID, int32_t count) {
    send(*TAVMsgWorldBuff::createBuyWorldBuff(buffID, count));
}

// The trade house

void TAVMsgHelper::sendSellItem(int16_t slot, int8_t count, int32_t price, int32_t itemID) {
    // The create function takes one more value between the price and the item, which is fixed at 0
    // for sales made through this function.
    send(*TAVMsgTradeHouse::createSellItem(slot, count, price, 0, itemID));
}

void TAVMsgHelper::sendBuyGood(int32_t goodID) {
    send(*TAVMsgTradeHouse::createBuyItem(goodID));
}

void TAVMsgHelper::sendTradeCancel(int32_t goodID) {
    send(*TAVMsgTradeHouse::createCancel(goodID));
}

void TAVMsgHelper::sendGetTradeMoney(int32_t goodID) {
    send(*TAVMsgTradeHouse::createGetMoney(goodID));
}

void TAVMsgHelper::sendBrowseGood(int8_t zero, int8_t type, const std::string& keyword, int32_t fromLevel,
                                  int32_t toLevel, int32_t grade, int32_t lastID, int32_t count) {
    // The five integers after the keyword look alike to the compiler, so their order matters:
    // lower level, upper level, grade, last ID, count. The overload below passes a count and no
    // filters.
    send(*TAVMsgTradeHouse::createBrowseGood(zero, type, keyword, fromLevel, toLevel, grade, lastID, count));
}

void TAVMsgHelper::sendBrowseGood(int32_t count) {
    send(*TAVMsgTradeHouse::createBrowseGood(count));
}

void TAVMsgHelper::sendBrowseMyGood() {
    send(*TAVMsgTradeHouse::createBrowseMyGood());
}

// Real money, gifts and rewards

void TAVMsgHelper::sendBrowePayInfo() {
    send(TAVMsgGetPayInfo());
}

void TAVMsgHelper::sendPayOrder(int32_t payID) {
    send(TAVMsgCreatePayOrder(payID));
}

void TAVMsgHelper::sendExchangCode(const std::string& code) {
    send(TAVMsgExchangeCode(code));
}

void TAVMsgHelper::sendCheckIn() {
    send(*MsgCheckIn::createMsgCheckIn());
}

void TAVMsgHelper::sendGetOnlienReward() {
    send(*TAVMsgGetOnlineReward::createMsg());
}

// One prayer and ten prayers are options of a single message class, so praying ten times is one
// request, not ten.
void TAVMsgHelper::sendPrayerOne() {
    send(TAVMsgPrayer(TAVMsgPrayer::Once));
}

void TAVMsgHelper::sendPrayerTen() {
    send(TAVMsgPrayer(TAVMsgPrayer::TenTimes));
}

void TAVMsgHelper::sendDonate(int32_t times) {
    send(*TAVMsgDonate::createDonate(times));
}

void TAVMsgHelper::sendDonateGetReward() {
    send(*TAVMsgDonate::createGetReward());
}

// Missions, dungeons and the day

void TAVMsgHelper::sendMission(int16_t op, int32_t missionID) {
    send(TAVMsgMission(op, missionID));
}

void TAVMsgHelper::sendGetDungeonRewrad(int32_t dungeonID) {
    send(*TAVMsgDungeon::createGetReward(dungeonID));
}

void TAVMsgHelper::sendBuyChallengeCount(int32_t dungeonID) {
    send(*TAVMsgDungeon::createBuyChallengeCount(dungeonID));
}

void TAVMsgHelper::sendBuyDungeonEnergy() {
    send(*TAVMsgDungeon::createBuyEnergy());
}

void TAVMsgHelper::sendSweepDungeon(int32_t dungeonID) {
    send(*TAVMsgDungeon::createSweepDungeon(dungeonID));
}

void TAVMsgHelper::sendBrowseActivity() {
    send(TAVMsgBrowseActivity());
}

void TAVMsgHelper::sendBrowseDailyTarget() {
    send(*TAVMsgDailyTarget::createBrowse());
}

void TAVMsgHelper::sendGetDailyTargetReward(int32_t targetID) {
    send(*TAVMsgDailyTarget::createGetReward(targetID));
}

// Battles

void TAVMsgHelper::sendBattleStartPvE(int32_t monsterGroup, int32_t npcIndex) {
    // The request goes first, so that the hurried heartbeat comes after it. With these values the
    // next heartbeat is due in 0.1 seconds and the later ones every 2 seconds.
    send(*TAVMsgBattleStart::createPvE(monsterGroup, npcIndex));
    TAVSyncManager::instance()->setSyncDelayTime(kSoon);
    TAVSyncManager::instance()->setSyncInterval(kBattleHeartbeat);
}

void TAVMsgHelper::sendBattleStartPvP(int32_t playerID) {
    send(*TAVMsgBattleStart::createPvP(playerID));
}

// Sends the same message as sendBattleStartPvP. Neither of them changes the timing of the
// heartbeat, in contrast to sendBattleStartPvE.
void TAVMsgHelper::sendForcePKStart(int32_t playerID) {
    send(*TAVMsgBattleStart::createPvP(playerID));
}

void TAVMsgHelper::sendRequestPK(int32_t playerID) {
    send(*TAVMsgPK::createReqPK(playerID));
}

void TAVMsgHelper::sendAcceptPK(int32_t playerID) {
    send(*TAVMsgPK::createAcceptPK(playerID));
}

void TAVMsgHelper::sendBattlePlan(const CBattlePlan& plan, int8_t round) {
    log("DEBUG: plan=[%s]", plan.toString().c_str());
    // Built once, so that the logged text and the request come from the same object.
    const TAVMsgBattlePlan msg(plan, round);
    log("Sending [%s]", msg.toMessage().c_str());
    send(msg);
    // Hurries the next heartbeat now that the plan has been handed over. The interval stays
    // whatever it was, such as the 2 seconds set by sendBattleStartPvE.
    TAVSyncManager::instance()->setSyncDelayTime(kSoon);
}

// This and sendTown send the same message class and differ only in the place, Here or Town.
void TAVMsgHelper::sendReborn() {
    send(TAVMsgReborn(TAVMsgReborn::Here));
}

void TAVMsgHelper::sendTown() {
    send(TAVMsgReborn(TAVMsgReborn::Town));
}

void TAVMsgHelper::sendBrowseChallengeLadder() {
    send(*TAVMsgLadder::createGetChallengeLadder());
}

void TAVMsgHelper::sendChallengeLadder(int32_t opponentID) {
    send(*TAVMsgLadder::createChallenge(opponentID));
}

void TAVMsgHelper::sendGetBattleLog() {
    send(*TAVMsgLadder::createGetBattleLog());
}

void TAVMsgHelper::sendBrowseTopLadder() {
    send(*TAVMsgLadder::createBrowseTopLadder());
}

void TAVMsgHelper::sendGetBattleData(int32_t battleID) {
    send(*TAVMsgLadder::createGetBattleData(battleID));
}

void TAVMsgHelper::sendBrowseWorldBossRank() {
    send(*TAVMsgWorldBoss::createBroseWorldBoss());
}

// Teams

void TAVMsgHelper::sendReqJoin(int32_t playerID) {
    send(*TAVMsgTeam::createReqJoin(playerID));
}

void TAVMsgHelper::sendReqInvite(int32_t playerID) {
    send(*TAVMsgTeam::createReqInvite(playerID));
}

void TAVMsgHelper::sendAcceptReqJoin(int32_t playerID) {
    send(*TAVMsgTeam::createAcceptReqJoin(playerID));
}

void TAVMsgHelper::sendAcceptReqInvite(int32_t playerID) {
    send(*TAVMsgTeam::createAcceptReqInvite(playerID));
}

// Leaving and dissolving take a player ID too, and it is passed on as given: the player's own ID
// is not filled in here.
void TAVMsgHelper::sendLeave(int32_t playerID) {
    send(*TAVMsgTeam::createLeave(playerID));
}

void TAVMsgHelper::sendKick(int32_t playerID) {
    send(*TAVMsgTeam::createKick(playerID));
}

void TAVMsgHelper::sendAppoint(int32_t playerID) {
    send(*TAVMsgTeam::createAppoint(playerID));
}

void TAVMsgHelper::sendFollow(int32_t playerID) {
    send(*TAVMsgTeam::createFollow(playerID));
}

void TAVMsgHelper::sendUnFollow(int32_t playerID) {
    send(*TAVMsgTeam::createUnFollow(playerID));
}

void TAVMsgHelper::sendDissolve(int32_t playerID) {
    send(*TAVMsgTeam::createDissolve(playerID));
}

// Friends, chat and mail

void TAVMsgHelper::sendAddRelation(int32_t kind, int32_t playerID) {
    send(*TAVMsgRelation::createAdd(kind, playerID));
}

// Needs no kind, unlike sendAddRelation: the player ID alone says which relation has to go.
void TAVMsgHelper::sendRemoveRelation(int32_t playerID) {
    send(*TAVMsgRelation::createRemove(playerID));
}

void TAVMsgHelper::sendBrowseRelation() {
    send(*TAVMsgRelation::createBrowse());
}

void TAVMsgHelper::sendChat(int8_t channel, int32_t targetID, const std::string& message) {
    send(TAVMsgChat(channel, targetID, message));
}

void TAVMsgHelper::sendMail(const std::string& receiver, const std::string& title,
                            const std::string& message) {
    send(*TAVMsgMail::createSendMail(receiver, title, message));
}

void TAVMsgHelper::sendReadMail(int32_t mailID) {
    send(*TAVMsgMail::createReadMail(mailID));
}

void TAVMsgHelper::sendAcceptMail(int32_t mailID) {
    send(*TAVMsgMail::createAcceptMail(mailID));
}

void TAVMsgHelper::sendDeleteMail(int32_t mailID) {
    send(*TAVMsgMail::createDeleteMail(mailID));
}

// `count` comes before `lastMailID`, while sendBrowseGood has the last ID before the count. All
// four values are int32_t, so a swap goes unnoticed.
void TAVMsgHelper::sendBrowseMail(int32_t searchType, int32_t count, int32_t lastMailID, int32_t senderType) {
    send(*TAVMsgMail::createBrowseMail(searchType, count, lastMailID, senderType));
}

void TAVMsgHelper::sendGMMail(int32_t gmMailType, const std::string& message) {
    send(*TAVMsgMail::createSendGMMail(gmMailType, message));
}

// Guilds

void TAVMsgHelper::sendCreateGuild(const std::string& name) {
    send(*TAVMsgGuild::createCreateGuild(name));
}

void TAVMsgHelper::sendDeleteGuild() {
    send(*TAVMsgGuild::createDeleteGuild());
}

// Three amounts of one type, told apart by position: 100 stone and 50 money are (100, 0, 50),
// where the 0 keeps the place of the wood.
void TAVMsgHelper::sendGuildDonate(int32_t stone, int32_t wood, int32_t money) {
    send(*TAVMsgGuild::createDonate(stone, wood, money));
}

void TAVMsgHelper::sendModifyNotice(const std::string& notice) {
    send(*TAVMsgGuild::createModifyNotice(notice));
}

void TAVMsgHelper::sendGetMyGuildInfo() {
    send(*TAVMsgGuild::createGetMyGuildInfo());
}

void TAVMsgHelper::sendGetOtherGuildInfo(int32_t guildID) {
    send(*TAVMsgGuild::createGetOtherGuildInfo(guildID));
}

// The lists of guilds, members and applicants are asked for by page. No page is remembered here,
// so the caller has to keep count.
void TAVMsgHelper::sendBrowseGuildList(int32_t page) {
    send(*TAVMsgGuild::createBrowseGuildList(page));
}

void TAVMsgHelper::sendBrowseGuildMemberList(int32_t page) {
    send(*TAVMsgGuild::createBrowseMemberList(page));
}

void TAVMsgHelper::sendBrowseGuildApplyList(int32_t page) {
    send(*TAVMsgGuild::createBrowseApplyList(page));
}

void TAVMsgHelper::sendApplyToGuild(int32_t guildID) {
    send(*TAVMsgGuild::createApplyToGuild(guildID));
}

// Names the player and no guild, while sendApplyToGuild names the guild and no player. Rejecting
// takes the same ID.
void TAVMsgHelper::sendAcceptGuildApply(int32_t playerID) {
    send(*TAVMsgGuild::createAcceptApply(playerID));
}

void TAVMsgHelper::sendRejectGuildApply(int32_t playerID) {
    send(*TAVMsgGuild::createRejectApply(playerID));
}

void TAVMsgHelper::sendLeaveGuild() {
    send(*TAVMsgGuild::createLeave());
}

void TAVMsgHelper::sendKickGuildMember(int32_t playerID) {
    send(*TAVMsgGuild::createKick(playerID));
}

void TAVMsgHelper::sendChangeGuildTittle(int32_t playerID, int8_t title) {
    send(*TAVMsgGuild::createChangeTitle(playerID, title));
}

void TAVMsgHelper::sendUpgradeBuilding(int8_t building, int8_t level) {
    send(*TAVMsgGuild::createUpgradeBuilding(building, level));
}

void TAVMsgHelper::sendGetGuildBattleList() {
    send(*TAVMsgGuild::createGetGuildBattleList());
}

void TAVMsgHelper::sendOccupy(int32_t territoryID) {
    send(*TAVMsgGuild::createOccupy(territoryID));
}

// Developers

void TAVMsgHelper::sendCheatCode(const std::string& command) {
    // Logged before it is sent, so the command is on record whatever becomes of the request.
    log("sendCheatCode is called: %s", command.c_str());
    send(TAVMsgCheatCode(command));
}
