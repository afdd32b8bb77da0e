/*
 * Feeds hand-built wire bytes to social, trade, shop and player records and checks the rules they
 * keep. WireBytes appends fields in the order in which a record reads them, and readInto() has the
 * record parse them. Where a type byte decides which fields follow, a lambda builds the common
 * beginning and each case adds its own end. A field that is wrongly read or left out would
 * therefore shift the values behind it.
 */
#include <gtest/gtest.h>

#include "engine/util/QVTimeUtil.h"
#include "game/data/battle/TAVLadder.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/data/guild/TAVGuildBuilding.h"
#include "game/data/item/TAVShopItem.h"
#include "game/data/item/TAVTradeGood.h"
#include "game/data/player/TAVPlayerInfo.h"
#include "game/data/social/TAVChatMsg.h"
#include "game/data/social/TAVMail.h"
#include "game/data/social/TAVReqData.h"
#include "game/data/social/TAVTeam.h"
#include "tests/support/WireBytes.h"

using engine::adopt;
using engine::Ref;

namespace {

// The last byte is the member's own leader flag, which may contradict the leader that the team
// names.
WireBytes memberBytes(int id, bool leader) {
    return WireBytes().i32(id).text("Rose").i16(30).i8(2).i8(1).i8(leader);
}

Ref<TAVMember> member(int id) {
    auto member = adopt(new TAVMember);
    member->playerId = id;
    return member;
}

}  // namespace

TEST(TAVTeam, OnlyTheNamedLeaderLeads) {
    TAVTeam team;
    // The second number names the leader. Member 5 carries the flag, but 7 is named, so 7 leads.
    WireBytes().i32(3).i32(7).list({memberBytes(5, true), memberBytes(7, false)}).readInto(team);
    EXPECT_EQ(team.getLeaderID(), 7);
    EXPECT_FALSE(team.isLeader(5));
    // A team that has read nothing has no leader, which is -1 and not 0.
    EXPECT_EQ(TAVTeam().getLeaderID(), -1);

    WireBytes().i32(3).i32(5).list({memberBytes(5, false)}).readInto(team);
    EXPECT_EQ(team.getSize(), 1) << "a team that arrives again replaces its members";
}

TEST(TAVTeam, TakesFiveDifferentMembers) {
    TAVTeam team;
    const Ref<TAVMember> first = member(1);
    EXPECT_EQ(team.addMember(first), 0);
    // This is another object with the same playerId, so members are told apart by id and not by
    // address.
    EXPECT_EQ(team.addMember(member(1)), -3);
    EXPECT_EQ(team.addMember(nullptr), -3);
    for (int id = 2; id <= 5; ++id) EXPECT_EQ(team.addMember(member(id)), 0);
    // The results are 0 for added, -2 for a full team, and -3 for a null or a member who is
    // already in it.
    EXPECT_EQ(team.addMember(member(6)), -2);

    // Removing an id that isn't in the team changes nothing, so it is still full.
    team.removeMember(9);
    EXPECT_TRUE(team.isFull());
    team.removeMember(1);
    EXPECT_EQ(team.getFirstMember()->playerId, 2);
    // Only the variable here still holds the member, so the team gave up its reference on removal.
    EXPECT_EQ(first->referenceCount(), 1);
}

TEST(TAVMail, KnowsWhatIsAttachedAndWhoSentIt) {
    const auto mail = [](int sender, int status, const WireBytes& attachment) {
        return WireBytes()
            .i32(1)
            .i32(sender)
            .text("a")
            .i32(2)
            .text("b")
            .text("title")
            .text("text")
            .i32(0)
            .i32(0)
            .i8(status)
            .i64(0)
            .object(attachment);
    };
    // The first six bytes are the same as in the line below. The 1 behind 41 zero bytes is what
    // makes this count as an attachment.
    const WireBytes coins = WireBytes().i32(-1).i16(0).zeros(6 * 4 + 1 + 8 + 4 + 4).i32(1);
    const WireBytes nothing = WireBytes().i32(-1).i16(0);

    TAVMail withCoins, taken, empty, bare;
    // The senders 9, 10, 100 and 101 lie on both sides of the limits: 10 to 100 are the system's,
    // both ends included.
    mail(10, 0, coins).readInto(withCoins);
    EXPECT_TRUE(withCoins.hasAttachment());
    EXPECT_TRUE(withCoins.attachment->hasAttachment());
    EXPECT_TRUE(withCoins.isSystemMail());
    // Status 2 outweighs the content: the same coins no longer count as attached.
    mail(100, 2, coins).readInto(taken);
    EXPECT_FALSE(taken.hasAttachment());
    EXPECT_TRUE(taken.isSystemMail());
    mail(101, 0, nothing).readInto(empty);
    // The attachment object exists even though nothing is in it, so hasAttachment() has to look
    // inside.
    EXPECT_FALSE(empty.attachment->hasAttachment());
    EXPECT_FALSE(empty.isSystemMail());
    mail(9, 1, WireBytes()).readInto(bare);
    EXPECT_FALSE(bare.hasAttachment());
    EXPECT_FALSE(bare.isSystemMail());
}

TEST(TAVGuildBuilding, IsOneLevelLowerWhileItIsUpgraded) {
    TAVGuildBuilding building(2, 5);
    building.completeTime = QVTimeUtil::getServerTime() + 60'000;
    EXPECT_EQ(building.getCurrentLevel(), 4);
    // By the time the level is read, the clock shows this moment or a later one; an upgrade that
    // ends exactly now already counts as finished.
    building.completeTime = QVTimeUtil::getServerTime();
    EXPECT_EQ(building.getCurrentLevel(), 5);
}

TEST(TAVChatMsg, OnlyAPrivateMessageNamesItsReceiver) {
    const auto message = [](int type) {
        return WireBytes().i8(type).i32(10001).text("Rose").i8(1).text("hello");
    };
    TAVChatMsg whisper, horn, talk;
    // Type 2 has the receiver between the text and the last byte. In the other messages that byte
    // follows the text directly and tells a horn from plain talk.
    message(2).i32(10002).i8(0).readInto(whisper);
    EXPECT_EQ(whisper.receiverID, 10002);
    message(3).i8(1).readInto(horn);
    EXPECT_EQ(horn.receiverID, 0);
    EXPECT_TRUE(horn.isSpeakMsg());
    message(3).i8(0).readInto(talk);
    EXPECT_FALSE(talk.isSpeakMsg());
}

TEST(TAVReqData, OnlyAGuildNamesItself) {
    const auto request = [](int type) { return WireBytes().i32(1).i32(2).text("Rose").i32(3).i8(type); };
    TAVReqData guild, team;
    request(4).text("Oak").readInto(guild);
    EXPECT_EQ(guild.m_guildName, "Oak");
    // The same bytes follow, but type 2 doesn't read them as a guild name.
    request(2).text("Oak").readInto(team);
    EXPECT_EQ(team.m_guildName, "");
}

TEST(TAVTradeGood, KeepsATaxOfAtLeastOne) {
    // The amounts below hold only for a tax of 10 percent, so another setting stops the test here.
    ASSERT_EQ(TAVGameCfg::TRADE_GOOD_SELL_TAX, 10);
    // Ten percent of 5 is 0 in whole numbers and is raised to 1; the -5 for a price of -50 is
    // raised likewise.
    EXPECT_EQ(TAVTradeGood::getSellTax(5), 1);
    EXPECT_EQ(TAVTradeGood::getSellTax(100), 10);
    EXPECT_EQ(TAVTradeGood::getSellTax(-50), 1);
    // Multiplying by 10 before dividing gives 20,000,000,000, which doesn't fit into 32 bits.
    EXPECT_EQ(TAVTradeGood::getSellTax(2'000'000'000), 200'000'000);
}

TEST(TAVTradeGood, ReadsWhatItsTypeBrings) {
    const auto good = [](int type) {
        return WireBytes().i32(1).i8(type).i32(2).text("Rose").i32(50030).i32(3).i32(100).i32(0).i8(1).i32(
            -1);
    };
    TAVTradeGood item, pet, named, other;
    good(1).i32(11).i32(12).i32(13).i32(14).i8(7).i16(80).readInto(item);
    EXPECT_EQ(item.m_itemImproveCount, 7);
    EXPECT_EQ(item.m_itemDurability, 80);
    // The price of 100 less its tax of 10.
    EXPECT_EQ(item.getIncome(), 90);
    EXPECT_EQ(item.getStatusText(), "过期");
    good(2).i32(11).i32(12).text("fox").i8(30).i8(2).readInto(pet);
    EXPECT_EQ(pet.m_searchName, "fox");
    EXPECT_EQ(pet.m_searchGrade, 2);
    good(3).text("fox").readInto(named);
    EXPECT_EQ(named.m_searchName, "fox");
    // Type 5 brings no fields of its own, so the text behind the common part stays unread.
    good(5).text("fox").readInto(other);
    EXPECT_EQ(other.m_searchName, "");
}

TEST(TAVShopItem, OnlyAnExchangeTakesItems) {
    TAVShopItem sale, exchange;
    WireBytes().i8(1).i8(3).i32(50030).i32(9).i32(1).i32(2).i32(3).i32(4).readInto(sale);
    EXPECT_EQ(sale.m_money1, 1);
    EXPECT_EQ(sale.m_gpoints, 4);
    // Type 2 puts two pairs of item and count and then the fame before the four prices. The last
    // price is 4 in both cases only if the reader steps over exactly these fields.
    WireBytes()
        .i8(2)
        .i8(0)
        .i32(50030)
        .i32(9)
        .i32(501)
        .i16(5)
        .i32(502)
        .i16(6)
        .i32(70)
        .i32(1)
        .i32(2)
        .i32(3)
        .i32(4)
        .readInto(exchange);
    EXPECT_EQ(exchange.m_consumeItemCount2, 6);
    EXPECT_EQ(exchange.m_fame, 70);
    EXPECT_EQ(exchange.m_gpoints, 4);
}

TEST(TAVPlayerInfo, HoldsAsManyPetsAsWereCounted) {
    TAVPlayerInfo info;
    const WireBytes head = WireBytes().text("Rose").i8(0).i8(1).i8(1).i16(30).i32(500).i8(1).i32(40).i32(9);
    // The count 0xFF means 255 and not -1. Only two pets have bytes; the others are still created,
    // with level 0.
    WireBytes(head).i8(0xFF).i32(101).i16(12).i32(102).i16(13).readInto(info);
    ASSERT_EQ(info.petList.size(), 255u);
    EXPECT_EQ(info.petList[1].petModelId, 102);
    EXPECT_EQ(info.petList[2].level, 0);
}
