/*
 * Decodes the packed world's sample bytes and checks that each sample listed here is one whole
 * record. samplesIn() turns a text file of hex digits into byte strings by name. textOf() hands
 * such bytes to a record's own fromBytes(), while textOfControl() lets TAVControlDecoder choose
 * the class of a reply. Both kinds of function have the same signature, so expectToBeWhole() can
 * take either and compare the printed text with and without extra bytes behind the sample.
 */
#include <gtest/gtest.h>

#include <fstream>
#include <map>

#include "game/answers/TAVControlDecoder.h"
#include "game/answers/push/TAVControlBattleStart.h"
#include "game/battle/QVAnimPlan.h"
#include "game/battle/TAVBattleData.h"
#include "game/battle/TAVBattleModel.h"
#include "game/data/battle/TAVBattleLog.h"
#include "game/data/battle/TAVBattleRecord.h"
#include "game/data/battle/TAVBattleReward.h"
#include "game/data/battle/TAVBattleSetting.h"
#include "game/data/battle/TAVHelper.h"
#include "game/data/battle/TAVLadder.h"
#include "game/data/battle/TAVModelSkill.h"
#include "game/data/battle/TAVWorldBossDamage.h"
#include "game/data/guild/TAVGuild.h"
#include "game/data/guild/TAVGuildInfo.h"
#include "game/data/guild/TAVGuildMember.h"
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVShopBuff.h"
#include "game/data/item/TAVShopItem.h"
#include "game/data/item/TAVTradeGood.h"
#include "game/data/login/TAVLoginGameInfo.h"
#include "game/data/login/TAVLoginInfo.h"
#include "game/data/login/TAVServerInfo.h"
#include "game/data/login/TAVUser.h"
#include "game/data/pet/TAVPet.h"
#include "game/data/player/TAVLevelUpInfo.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/social/TAVChatMsg.h"
#include "game/data/social/TAVEnemy.h"
#include "game/data/social/TAVMail.h"
#include "game/data/social/TAVMailAttachment.h"
#include "game/data/social/TAVMember.h"
#include "game/data/social/TAVPlayerRank.h"
#include "game/data/social/TAVPlayerRelation.h"
#include "game/data/social/TAVReqData.h"
#include "game/data/social/TAVTeam.h"
#include "game/data/world/TAVActivity.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/data/world/TAVMapPlayer.h"
#include "game/data/world/TAVMissionReward.h"
#include "game/data/world/TAVPlayerDungeon.h"
#include "game/data/world/TAVWorldBuff.h"
#include "tests/PackedWorld.h"

namespace {

using Bytes = std::string;

/// What the packed world has for the client's self-checks, by name.
std::map<std::string, Bytes> samplesIn(const std::string& file) {
    // A file that can't be opened gives an empty map; the failure then shows up in
    // expectToBeWhole() for each name that is looked up.
    std::ifstream stream(packedWorld() / "package/test/data" / file);
    std::map<std::string, Bytes> samples;
    // An entry is a name, a colon, hex digits and a tilde: "User:0A1F~" becomes "User" with the
    // two bytes 0x0A and 0x1F. Both reads have to succeed, so the end of the file ends the loop.
    for (std::string name, hex; std::getline(stream, name, ':') && std::getline(stream, hex, '~');) {
        // Two digits make one byte. The entry is created with its first byte, so a name without
        // digits gets none, and a name that occurs twice gets both byte strings joined.
        for (size_t at = 0; at < hex.size(); at += 2)
            samples[name] += static_cast<char>(std::stoi(hex.substr(at, 2), nullptr, 16));
        // Without this the next name would begin with a newline and not be found. Exactly one
        // character is skipped, so lines have to end in a plain newline.
        stream.ignore();  // the end of the line
    }
    return samples;
}

template <class Record>
std::string textOf(const Bytes& bytes) {
    Record record;
    // Bytes that the record leaves unread go unnoticed here, which is what lets expectToBeWhole()
    // append some.
    record.fromBytes(reinterpret_cast<const uint8_t*>(bytes.data()), static_cast<uint32_t>(bytes.size()));
    return record.toString();
}

std::string textOfControl(const Bytes& bytes) {
    const auto control = TAVControlDecoder::createControlWithData(
        reinterpret_cast<const uint8_t*>(bytes.data()), static_cast<int32_t>(bytes.size()));
    // When the decoder gives no control, the empty text makes expectToBeWhole() report the sample.
    return control ? control->toString() : "";
}

/// A sample that lacks a field would take what comes behind it for that field.
void expectToBeWhole(const std::string& name, const Bytes& bytes, std::string (*text)(const Bytes&)) {
    EXPECT_FALSE(bytes.empty() || text(bytes).empty()) << name;
    // If the last four-byte number were cut off, the reader would take "some" for it and the two
    // texts would differ. Only fields that toString() prints can give such a gap away.
    EXPECT_EQ(text(bytes + "something else"), text(bytes)) << name;
}

// The keys have to match the names in sampledata.txt letter for letter. Several samples share a
// record type, such as the three trade goods.
const std::map<std::string, std::string (*)(const Bytes&)> kRecords = {
    {"LoginInfo", textOf<TAVLoginInfo>},
    {"ServerInfo", textOf<TAVServerInfo>},
    {"Player", textOf<TAVPlayer>},
    {"Member", textOf<TAVMember>},
    {"Team", textOf<TAVTeam>},
    {"MapPlayer", textOf<TAVMapPlayer>},
    {"MapInfo", textOf<TAVMapInfo>},
    {"Pet1", textOf<TAVPet>},
    {"Mail1", textOf<TAVMail>},
    {"Mail2", textOf<TAVMail>},
    {"Activity1", textOf<TAVActivity>},
    {"BattleDamage1", textOf<TAVWorldBossDamage>},
    {"BattleLog1", textOf<TAVBattleLog>},
    {"BattleRecord1", textOf<TAVBattleRecord>},
    {"BattleReward1", textOf<TAVBattleReward>},
    {"WorldBuff", textOf<TAVWorldBuff>},
    {"User", textOf<TAVUser>},
    {"TradeGoodItem", textOf<TAVTradeGood>},
    {"TradeGoodPet", textOf<TAVTradeGood>},
    {"TradeGoodMoney", textOf<TAVTradeGood>},
    {"ShopItem", textOf<TAVShopItem>},
    {"ShopBuff", textOf<TAVShopBuff>},
    {"BattleSetting", textOf<TAVBattleSetting>},
    {"ReqData", textOf<TAVReqData>},
    {"PlayerRelation", textOf<TAVPlayerRelation>},
    {"PlayerRank", textOf<TAVPlayerRank>},
    {"PlayerDungeon", textOf<TAVPlayerDungeon>},
    {"ModelSkill", textOf<TAVModelSkill>},
    {"MissionReward", textOf<TAVMissionReward>},
    {"ChaMsgList[0]", textOf<TAVChatMsg>},
    {"ChaMsgList[1]", textOf<TAVChatMsg>},
    {"ChaMsgList[5]", textOf<TAVChatMsg>},
    {"Enemy1", textOf<TAVEnemy>},
    {"Guild1", textOf<TAVGuild>},
    {"GuildInfo", textOf<TAVGuildInfo>},
    {"GuildMember", textOf<TAVGuildMember>},
    {"Ladder", textOf<TAVLadder>},
    {"LevelUpInfo", textOf<TAVLevelUpInfo>},
    {"LoginGameInfo", textOf<TAVLoginGameInfo>},
    {"Bag", textOf<TAVBag>},
    {"MailAttachment", textOf<TAVMailAttachment>},
    {"Helper", textOf<TAVHelper>},
    {"battleModel", textOf<TAVBattleModel>},
    {"battleAnim", textOf<QVAnimPlan>},
    {"battleData", textOf<TAVBattleData>},
    {"battleStart", textOf<TAVControlBattleStart>},
    {"battleStartYes", textOf<TAVControlBattleStart>},
};

// Only the samples named here are decoded; others in these files are read and ignored.
// "battleStart" is in kRecords too, but there it is read directly as a TAVControlBattleStart,
// while here the decoder has to find the class from the bytes.
const std::map<std::string, std::vector<const char*>> kReplies = {
    {"loginRegionData.txt", {"success"}},
    {"loginGameData.txt", {"LoginGame", "Sync", "Mail", "Chat", "Notify", "SystemMsg", "WorldUpdate"}},
    {"createDeletePlayer.txt", {"createPlayer", "deletePlayer"}},
    {"response.txt",
     {"respUpdate", "respMission", "respMission2", "respMission3", "respBrowseNotice", "battleStart",
      "battleAnim2", "battleNextGroup", "battlePlanOK", "battleResult", "respReborn"}},
};

}  // namespace

TEST(Samples, AreWholeRecords) {
    // Not const, because looking up a missing name with operator[] adds an empty value, which then
    // fails as an empty sample.
    std::map<std::string, Bytes> samples = samplesIn("sampledata.txt");
    for (const auto& [name, text] : kRecords) expectToBeWhole(name, samples[name], text);
}

TEST(Samples, AreWholeReplies) {
    for (const auto& [file, names] : kReplies) {
        std::map<std::string, Bytes> samples = samplesIn(file);
        for (const char* name : names) expectToBeWhole(file + ": " + name, samples[name], textOfControl);
    }
}
