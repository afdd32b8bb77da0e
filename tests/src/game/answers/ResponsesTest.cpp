/*
 * Decodes single replies and checks the fields of the responses that come out, without executing
 * them. They go straight to createControlWithData, so they lack the count and length that surround
 * controls in a whole message. A reply begins with id, code and text, and the data of its
 * operation follows. Much of the checking concerns lists that promise more than they bring and
 * battles nested in a reply.
 */
#include <gtest/gtest.h>

#include "game/answers/TAVControlDecoder.h"
#include "game/answers/response/TAVResponseDonate.h"
#include "game/answers/response/TAVResponseDungeon.h"
#include "game/answers/response/TAVResponseGetOnlineReward.h"
#include "game/answers/response/TAVResponseGuild.h"
#include "game/answers/response/TAVResponseLadder.h"
#include "game/answers/response/TAVResponsePrayer.h"
#include "game/net/msg/TAVMsgDonate.h"
#include "game/net/msg/TAVMsgDungeon.h"
#include "game/net/msg/TAVMsgGuild.h"
#include "game/net/msg/TAVMsgLadder.h"
#include "game/net/msg/TAVMsgPrayer.h"
#include "tests/support/WireBytes.h"

namespace {

template <class Response>
engine::Ref<Response> decode(const WireBytes& reply) {
    engine::Ref<TAVControl> control =
        TAVControlDecoder::createControlWithData(reply.data(), static_cast<int32_t>(reply.size()));
    // The cast gives null if the id led to another class or to nothing. The returned reference is
    // made while control still holds the object, so the object outlives this function.
    return dynamic_cast<Response*>(control.get());
}

WireBytes reply(int id, int code = 0, const char* text = "") {
    return WireBytes().i16(id).i16(code).text(text);
}

}  // namespace

TEST(Responses, BringListsWithWhatBelongsToThem) {
    const WireBytes member = WireBytes().i32(7);
    const auto members =
        decode<TAVResponseGuild>(reply(56).i8(TAVMsgGuild::BrowseMemberList).list({member, member}).i32(31));
    ASSERT_NE(members, nullptr);
    EXPECT_EQ(members->memberList.size(), 2u);
    EXPECT_EQ(members->totalCount, 31) << "the page is one of several";

    // Two pairs of item and count are laid out flat in one list: 501, 3, 502, 1.
    const auto lottery = decode<TAVResponseDungeon>(
        reply(32).i8(TAVMsgDungeon::GetReward).i8(2).i32(501).i8(3).i32(502).i8(1));
    ASSERT_NE(lottery, nullptr);
    EXPECT_EQ(lottery->lotteryList, (std::vector<int32_t>{501, 3, 502, 1}));
}

TEST(Responses, GiveNothingThatDidNotArrive) {
    constexpr int kPromised = 100;
    // The count says 100, but the bytes end after one pair. Only that pair may be kept, not 99
    // more made of zeros.
    const WireBytes oneItem = WireBytes().i8(kPromised).i32(501).i8(3);
    const std::vector<std::vector<int>> arrived = {{501, 3}};
    EXPECT_EQ(decode<TAVResponsePrayer>(reply(57).i8(TAVMsgPrayer::Once).add(oneItem))->itemList, arrived);
    EXPECT_EQ(decode<TAVResponseGetOnlineReward>(reply(58).add(oneItem))->itemList, arrived);
    EXPECT_EQ(decode<TAVResponseDungeon>(reply(32).i8(TAVMsgDungeon::GetReward).add(oneItem))->lotteryList,
              arrived.front());
    // Donations send the count of an item as 32 bits instead of 8, so they need bytes of their
    // own.
    EXPECT_EQ(decode<TAVResponseDonate>(
                  reply(35).i8(TAVMsgDonate::GetReward).add(WireBytes().i8(kPromised).i32(501).i32(3)))
                  ->rewardList,
              arrived);
}

TEST(Responses, OfTheLadderBringWholeBattles) {
    const WireBytes plan = WireBytes().i16(115).i32(7);
    const auto withBattle = [](const WireBytes& battle) {
        return reply(53).i8(TAVMsgLadder::Challenge).object(battle).i32(0);
    };
    const WireBytes another = withBattle(WireBytes().i16(1).object(plan));
    // The battle holds three controls, and the middle one is itself a ladder reply with a battle.
    // It is left out, so two plans remain.
    const auto challenge =
        decode<TAVResponseLadder>(withBattle(WireBytes().i16(3).object(plan).object(another).object(plan)));
    ASSERT_NE(challenge, nullptr);
    EXPECT_EQ(challenge->battleControls.size(), 2u) << "replies within replies could go on without end";
    EXPECT_NE(challenge->battleReward, nullptr) << "a lost battle earns nothing, but is shown all the same";

    // A refusal ends after its text, so the battle has to stay empty rather than be read from
    // bytes that are not there.
    const auto refused = decode<TAVResponseLadder>(reply(53, -1, "今天的挑战次数已用完"));
    EXPECT_EQ(refused->rcText, "今天的挑战次数已用完");
    EXPECT_TRUE(refused->battleControls.empty());
}
