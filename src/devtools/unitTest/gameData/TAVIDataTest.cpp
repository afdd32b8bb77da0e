#include "game/data/TAVIData.h"

#include <UnitTest++/UnitTest++.h>

#include <iostream>
#include <map>
#include <memory>

#include "devtools/TestHelper.h"
#include "engine/resource/QVFileUtil.h"
#include "engine/util/QVDataBlock.h"
#include "engine/util/QVStringUtil.h"
#include "game/answers/push/TAVControlBattleStart.h"
#include "game/battle/QVAnimAffect.h"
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
#include "game/data/login/TAVRegion.h"
#include "game/data/login/TAVServerInfo.h"
#include "game/data/login/TAVUser.h"
#include "game/data/pet/TAVPet.h"
#include "game/data/player/TAVLevelUpInfo.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/social/TAVChatMsg.h"
#include "game/data/social/TAVEnemy.h"
#include "game/data/social/TAVMail.h"
#include "game/data/social/TAVMailAttachment.h"
#include "game/data/social/TAVPlayerRank.h"
#include "game/data/social/TAVPlayerRelation.h"
#include "game/data/social/TAVReqData.h"
#include "game/data/social/TAVTeam.h"
#include "game/data/world/TAVActivity.h"
#include "game/data/world/TAVLoginReward.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/data/world/TAVMapPlayer.h"
#include "game/data/world/TAVMissionReward.h"
#include "game/data/world/TAVPlayerDungeon.h"
#include "game/data/world/TAVWorldBuff.h"
#include "game/world/CNPC.h"
#include "platform/engine/base/Log.h"

using engine::adopt;
using engine::log;
using engine::Ref;

SUITE(TAVIData) {
    namespace {

    constexpr const char* kSampleFile = "test/data/sampledata.txt";

    constexpr const char* kRegion =
        "0000"                                  // code
        "000461E58CBA"                          // name
        "00103132372E302E302E313A393130302F65"  // address for HTTP
        "000E3132372E302E302E313A39323030"      // and for the socket
        "00";                                   // status
    constexpr const char* kBattleAffect = "070010FFFFFFE0000000000000000000000017000000";

    void decodeSample(const std::string& name, TAVIData& record) {
        log("DEBUG: datafile=%s", QVFileUtil::getFullResPath(kSampleFile).c_str());
        const std::string hex = TestHelper::getSampleDataHex(kSampleFile, name);
        if (hex.empty()) return log("No data found for name=%s", name.c_str());
        TestHelper::hexStrToTAVData(hex, name, record);
    }

    /// Reads all samples into the same record, one after the other, and logs it after each.
    template <class Record>
    void logSamples(const std::vector<std::string>& names, const std::string& label = {}) {
        Record record;
        for (const std::string& name : names) {
            decodeSample(name, record);
            log("%s: %s", (label.empty() ? name : label).c_str(), record.toString().c_str());
        }
    }

    void printIntMap(const std::map<int, int>& map) {
        for (const auto& [key, value] : map) log("[%d] = %d", key, value);
    }

    }  // namespace

    TEST(Hello) {
        log("Hello TAVIData");
    }

    TEST(Region) {
        TAVRegion region;
        TestHelper::hexStrToTAVData(kRegion, "Region", region);
        log("Region: %s", region.toString().c_str());

        int length = 0;
        const std::unique_ptr<unsigned char[]> bytes(QVStringUtil::hexToByte(kRegion, length));
        QVDataBlock in(bytes.get(), static_cast<uint32_t>(length));
        const Ref<TAVRegion> fromBlock = adopt(new TAVRegion);
        fromBlock->fromBytes(in.cursor(), static_cast<uint32_t>(in.available()));
        in.shiftData(length);
        log("Region From DataBlock: %s", fromBlock->toString().c_str());
    }

    // clang-format off
    TEST(LoginInfo) { logSamples<TAVLoginInfo>({"LoginInfo"}); }
    TEST(ServerInfo) { logSamples<TAVServerInfo>({"ServerInfo"}); }
    TEST(PlayerFromByte) { logSamples<TAVPlayer>({"Player"}); }
    TEST(MemberFromByte) { logSamples<TAVMember>({"Member"}); }
    TEST(TeamFromByte) { logSamples<TAVTeam>({"Team"}); }
    TEST(MapPlayerFromByte) { logSamples<TAVMapPlayer>({"MapPlayer"}, "TAVMapPlayer"); }
    TEST(MapInfoFromByte) { logSamples<TAVMapInfo>({"MapInfo"}); }
    TEST(PetFromByte) { logSamples<TAVPet>({"Pet1"}, "Pet"); }
    TEST(MailFromByte) { logSamples<TAVMail>({"Mail1", "Mail2"}); }
    TEST(ActivityFromByte) { logSamples<TAVActivity>({"Activity1"}); }
    TEST(BattleDamageFromByte) { logSamples<TAVWorldBossDamage>({"BattleDamage1"}); }
    TEST(BattleLogFromByte) { logSamples<TAVBattleLog>({"BattleLog1"}); }
    TEST(TAVBattleRecordFromByte) { logSamples<TAVBattleRecord>({"BattleRecord1"}); }
    TEST(TAVBattleRewardFromByte) { logSamples<TAVBattleReward>({"BattleReward1"}); }
    TEST(WorldBuffFromByte) { logSamples<TAVWorldBuff>({"WorldBuff"}); }
    TEST(UserFromByte) { logSamples<TAVUser>({"User"}); }
    TEST(TradeGoodFromByte) { logSamples<TAVTradeGood>({"TradeGoodItem", "TradeGoodPet", "TradeGoodMoney"}); }
    TEST(ShopItemFromByte) { logSamples<TAVShopItem>({"ShopItem"}); }
    TEST(ShopBuffFromByte) { logSamples<TAVShopBuff>({"ShopBuff"}); }
    TEST(TAVBattleSettingFromByte) { logSamples<TAVBattleSetting>({"BattleSetting"}); }
    TEST(ReqDataFromByte) { logSamples<TAVReqData>({"ReqData"}, "TAVReqData"); }
    TEST(PlayerRelationFromByte) { logSamples<TAVPlayerRelation>({"PlayerRelation"}, "TAVPlayerRelation"); }
    TEST(PlayerRankFromByte) { logSamples<TAVPlayerRank>({"PlayerRank"}, "TAVPlayerRank"); }
    TEST(PlayerDungeonFromByte) { logSamples<TAVPlayerDungeon>({"PlayerDungeon"}, "TAVPlayerDungeon"); }
    TEST(ModelSkillFromByte) { logSamples<TAVModelSkill>({"ModelSkill"}, "TAVModelSkill"); }
    TEST(MissionRewardFromByte) { logSamples<TAVMissionReward>({"MissionReward"}, "TAVMissionReward"); }
    TEST(TAVChatMsgFromByte) {
        logSamples<TAVChatMsg>({"ChaMsgList[0]", "ChaMsgList[1]", "ChaMsgList[2]", "ChaMsgList[3]",
                                "ChaMsgList[4]", "ChaMsgList[5]"},
                               "TAVChatMsg");
    }
    TEST(TAVEnemyFromByte) { logSamples<TAVEnemy>({"Enemy1"}); }
    TEST(TAVGuildFromByte) { logSamples<TAVGuild>({"Guild1"}); }
    TEST(TAVGuildInfoFromByte) { logSamples<TAVGuildInfo>({"GuildInfo"}); }
    TEST(TAVGuildMemberFromByte) { logSamples<TAVGuildMember>({"GuildMember"}); }
    TEST(TAVLadderFromByte) { logSamples<TAVLadder>({"Ladder"}); }
    TEST(TAVLevelUpInfoFromByte) { logSamples<TAVLevelUpInfo>({"LevelUpInfo"}); }
    TEST(TAVLoginGameInfoFromByte) { logSamples<TAVLoginGameInfo>({"LoginGameInfo"}); }
    TEST(TAVLoginRewardFromByte) { log("LoginReward: %s", TAVLoginReward().toString().c_str()); }
    TEST(TAVBagFromByte) { logSamples<TAVBag>({"Bag"}); }
    TEST(TAVMailAttachmentFromByte) { logSamples<TAVMailAttachment>({"MailAttachment"}); }
    TEST(TAVHelperFromByte) { logSamples<TAVHelper>({"Helper"}); }
    // clang-format on

    TEST(TestVect) {
        std::vector<int> foo(3, 2);
        std::vector<int> bar(5, 0);
        bar = foo;
        const std::vector<int> elsewhere = std::move(foo);
        std::cout << "Size of foo: " << foo.size() << "\nSize of bar: " << bar.size() << std::endl;
        int index = 0;
        for (const int value : bar) log("i = %d, value = %d", index++, value);
    }

    TEST(TestIntArray) {
        constexpr int kFirst[] = {1, 3}, kSecond[] = {4, 5};
        const std::vector<const int*> pairs = {kFirst, kSecond};
        int index = 0;
        for (const int* pair : pairs) log("v[%d]=%d, %d", index++, pair[0], pair[1]);
    }

    TEST(TAVBattleModel) {
        logSamples<TAVBattleModel>({"battleModel"});
    }

    TEST(battleAnimPlan) {
        logSamples<QVAnimPlan>({"battleAnim"});
    }

    TEST(battleData) {
        logSamples<TAVBattleData>({"battleData"});
    }

    TEST(battleAffect) {
        log("Testing BattleAffect");
        QVAnimAffect affect;
        TestHelper::hexStrToTAVData(kBattleAffect, "BattleAffect", affect);
        log("affect: %s", affect.toString().c_str());
    }

    TEST(BattleStartData) {
        logSamples<TAVControlBattleStart>({"battleStart"});
    }

    TEST(BattleStartDataYes) {
        logSamples<TAVControlBattleStart>({"battleStartYes"});
    }

    TEST(mapTest) {
        const Ref<TAVPet> first = adopt(new TAVPet), second = adopt(new TAVPet);
        std::map<int, Ref<TAVPet>> pets = {{1, first}, {3, second}};
        for (const int key : {1, 2}) pets[key] = nullptr;  // asking for 2 adds it
    }

    TEST(mapTest2) {
        std::map<int, int> map = {{101, 100}, {102, 200}};
        printIntMap(map);
        log("------------------");
        map[101] = 300;
        printIntMap(map);
    }

    TEST(PlayerData) {
        const Ref<CNPC> npc = adopt(new CNPC);
        npc->setNPCID(404);
        npc->initNPCData();
    }
}
