/*
 * Compares the text of many kinds of request with the exact words the servers expect. A message is
 * a number followed by its fields, joined by colons, and nothing in it names a field, so a swapped
 * or dropped one would be taken for another. The table goes from the ways a value is written to
 * the messages whose order differs from their arguments.
 */
#include <gmock/gmock.h>

#include "game/data/battle/QVPlanAttack.h"
#include "game/net/msg/TAVMsgBag.h"
#include "game/net/msg/TAVMsgBattlePlan.h"
#include "game/net/msg/TAVMsgBattleStart.h"
#include "game/net/msg/TAVMsgChat.h"
#include "game/net/msg/TAVMsgCreatePlayer.h"
#include "game/net/msg/TAVMsgDungeon.h"
#include "game/net/msg/TAVMsgExchangeCode.h"
#include "game/net/msg/TAVMsgGem.h"
#include "game/net/msg/TAVMsgGuild.h"
#include "game/net/msg/TAVMsgJump.h"
#include "game/net/msg/TAVMsgLoginRegion.h"
#include "game/net/msg/TAVMsgLogout.h"
#include "game/net/msg/TAVMsgMail.h"
#include "game/net/msg/TAVMsgMakeItem.h"
#include "game/net/msg/TAVMsgMission.h"
#include "game/net/msg/TAVMsgMove.h"
#include "game/net/msg/TAVMsgPet.h"
#include "game/net/msg/TAVMsgRename.h"
#include "game/net/msg/TAVMsgSetAutoSkill.h"
#include "game/net/msg/TAVMsgTeam.h"
#include "game/net/msg/TAVMsgTradeHouse.h"
#include "game/net/msg/TAVMsgVip.h"

TEST(RequestTextsTest, CarryTheFieldsInTheServersOrder) {
    CBattlePlan plan;
    // Made while the plan is still empty. It is turned into text only after the plan has been
    // filled, and still reads \"18:2::\", so a message takes what it needs when it is constructed.
    const TAVMsgBattlePlan noCommands(plan, 2);
    // Travels as hexadecimal bytes: 12 becomes 0C, after a byte 00.
    plan.setPlayerPlan(std::make_unique<QVPlanAttack>(int8_t{12}));
    TAVMsgJump toDungeon(TAVMsgJump::DungeonIn);
    // The two fives must not be sent: on the way into a dungeon the text ends in 0:0 whatever cell
    // was given.
    toDungeon.init(8, 5, 5);

    // Some texts travel as hexadecimal bytes, so \"ab\" becomes 6162, while an empty one leaves
    // its colon behind. A name goes as it is but loses & and line breaks, since & separates the
    // parameters of a request. Some lists are preceded by their length, as in 2:3:4, but the items
    // to decompose are not. The map 4294967297 is 2^32 + 1, which would arrive as 1 if it were cut
    // to 32 bits.
    const std::pair<std::string, std::string> texts[] = {
        // Each way a field can travel
        {TAVMsgLogout().toMessage(), "6"},
        {TAVMsgMove(-3, 7, 4294967297).toMessage(), "9:4294967297:-3:7"},
        {TAVMsgMakeItem(7, false).toMessage(), "39:7:false"},
        {TAVMsgChat(1, 0, "ab").toMessage(), "20:1:0:6162"},
        {TAVMsgChat(1, 0, "").toMessage(), "20:1:0:"},
        {TAVMsgBag::createDecompose({5, 6, 7})->toMessage(), "8:7:5:6:7"},
        {TAVMsgBag::createDecompose({})->toMessage(), "8:7"},
        {TAVMsgSetAutoSkill::createPetSetAutoSkill(12, {3, 4})->toMessage(), "31:2:2:3:4:12"},
        {TAVMsgRename::createMsgRename(1, 42, "小红&d=58:2\n")->toMessage(), "28:1:42:小红d=58:2"},
        {TAVMsgExchangeCode("AB-12").toMessage(), "53:AB-12"},

        // Fields that travel in another order than they are given, or not always
        {TAVMsgLoginRegion(101, 7, 3, "cp", "1.0", "A", "B", "C", "D").toMessage(),
         "2:3:43:44:41:42:312E30:101:7:cp"},
        {TAVMsgCreatePlayer(77, "u1", "cp", "A", 1, 2).toMessage(), "3:41:2:1:0:0:cp:u1:77"},
        {TAVMsgJump::createDungeonIn(8)->toMessage(), "10:1:8:0:0"},
        {toDungeon.toMessage(), "10:1:8:0:0"},
        {TAVMsgJump::createJumpOutGuildBattle()->toMessage(), "10:12"},
        {TAVMsgBattleStart::createPvE(185, 2)->toMessage(), "17:0:185:2"},
        {TAVMsgBattleStart::createPvP(42)->toMessage(), "17:1:42"},
        {TAVMsgBattlePlan(plan, 3).toMessage(), "18:3:000C:"},
        {noCommands.toMessage(), "18:2::"},
        {TAVMsgTeam::createKick(42)->toMessage(), "22:6:42"},
        {TAVMsgMission(2, 649).toMessage(), "30:2:649"},
        {TAVMsgDungeon::createBuyEnergy()->toMessage(), "34:3"},
        {TAVMsgPet::createSetBattlePet(4, 9)->toMessage(), "38:2:9:4"},
        {TAVMsgPet::createImprove(9, 8, {1, 2})->toMessage(), "38:5:9:8:2:1:2"},
        {TAVMsgGem::createMsgGemLoad(3, 9, 1)->toMessage(), "41:1:1:3:9"},
        {TAVMsgMail::createSendMail("A", "B", "C")->toMessage(), "43:1:41:42:43:0:0:0:0:0:0:0:0"},
        {TAVMsgMail::createReadMail(5)->toMessage(), "43:2:5"},
        {TAVMsgMail::createBrowseMail(1, 2, 3, 4)->toMessage(), "43:6:3:2:1:4"},
        {TAVMsgMail::createSendGMMail(2, "A")->toMessage(), "43:7:2:41"},
        {TAVMsgTradeHouse::createSellItem(3, 2, 50, 1, 900)->toMessage(), "44:1:3:900:2:50:1"},
        {TAVMsgTradeHouse::createBrowseGood(10)->toMessage(), "44:13:0:0::0:0:0:0:10"},
        {TAVMsgVip(1, 3).toMessage(), "56:1:3"},
        {TAVMsgVip(2, 3).toMessage(), "56:2"},
        {TAVMsgGuild::createChangeTitle(42, 2)->toMessage(), "58:15:42:2"},
    };
    // EXPECT and not ASSERT, so one wrong text doesn't hide the ones after it.
    for (const auto& [text, expected] : texts) EXPECT_EQ(text, expected);
}
