/*
 * Sends single server pushes through the decoder and checks how they change the player, bag, pets
 * and map that CWorld keeps. The fixture first receives a world update with a whole character, and
 * cleans the world afterwards because it is a singleton. Later pushes change these objects in
 * place, so the tests hold on to the player and the bag while messages arrive. The last test hands
 * pseudo-random bytes to the decoder and asks no more than that the process survives.
 */
#include <gmock/gmock.h>

#include <random>

#include "game/answers/TAVControlDecoder.h"
#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVPlayerItem.h"
#include "game/data/pet/TAVPet.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/social/TAVTeam.h"
#include "game/data/world/TAVMapPlayer.h"
#include "game/net/TAVControl.h"
#include "game/world/CModel.h"
#include "game/world/CWorld.h"
#include "platform/engine/testing/LogCapture.h"
#include "tests/support/Character.h"

using testing::ElementsAre;

namespace {

constexpr int kRose = 10001, kFox = 7002;

void receive(const WireBytes& push) {
    TAVControlDecoder::ControlList controls;
    const WireBytes message = WireBytes().i16(1).object(push);
    TAVControlDecoder::decode(message.data(), static_cast<int32_t>(message.size()), controls);
    // A failed ASSERT leaves just this helper, not the test that called it. It is needed all the
    // same, as the next line reads the first element.
    ASSERT_EQ(controls.size(), 1u);
    controls[0]->execute();
}

WireBytes worldUpdate(const WireBytes& player) {
    // The i64 is the map and the last two bytes are the grid position, x before y: here map 42 at
    // 17, 9. The player goes in as an object, so an empty one can stand for no character.
    return WireBytes().i16(104).i32(3).object(player).i16(0).i16(0).i32(0).i64(42).i8(17).i8(9);
}

std::vector<int> takeActions() {
    std::vector<int> types;
    while (TAVAction* action = TAVActionManager::instance()->getFirstAction()) {
        types.push_back(action->type);
        delete action;
    }
    return types;
}

/// The player has come into the world.
class Pushes : public testing::Test {
protected:
    void SetUp() override {
        receive(worldUpdate(Character{{}, {itemBytes(20, 501), itemBytes(21, 502)}}.bytes()));
        player = CWorld::instance()->getMyPlayerData();
        // When this fails, GoogleTest skips the test body, so the tests may use the player without
        // asking again.
        ASSERT_NE(player, nullptr);
    }
    void TearDown() override { CWorld::instance()->cleanWorld(false); }

    TAVPlayer* player = nullptr;
};

}  // namespace

TEST_F(Pushes, BringThePlayerIntoTheWorldAndOnToTheNextMap) {
    EXPECT_THAT(takeActions(), ElementsAre(TAVActionType::WorldUpdated));
    EXPECT_EQ(CWorld::instance()->getActivePID(), kRose);
    EXPECT_EQ(player->get(TAVAttrID::GridX), 17);

    // The character has length zero here. The map and the position change, but the player object
    // must stay the same one, since others hold pointers to it.
    receive(WireBytes().i16(104).i32(2).i32(0).i16(0).i16(0).i32(0).i64(43).i8(5).i8(6));
    EXPECT_EQ(CWorld::instance()->getMapID(), 43);
    EXPECT_EQ(CWorld::instance()->getMyPlayerData(), player) << "a change of the map sends no character";
    EXPECT_EQ(player->get(TAVAttrID::GridY), 6);
}

TEST_F(Pushes, ChangeTheBag) {
    const TAVBag* bag = CWorld::instance()->getMyPlayerBag();
    // Operation 1 adds a signed amount to a slot, and the id says which item the server means. One
    // 501 lies in slot 20, so adding 4 gives 5; the same change with id 502 is ignored, because
    // the slot holds something else.
    const auto change = [](int slot, int by, int id) {
        receive(WireBytes().i16(102).i8(1).i16(slot).i16(by).i32(id));
    };
    change(20, 4, 501);
    EXPECT_EQ(bag->getItemCountFromBag(501), 5);
    change(20, 4, 502);
    EXPECT_EQ(bag->getItemCountFromBag(501), 5) << "another item lies there by now";
    // The one item in slot 21 is used up, and at zero the slot becomes empty instead of keeping an
    // item with no count.
    change(21, -1, 502);
    EXPECT_EQ(bag->getPlayerItemBySlotPos(21), nullptr);
    // Operation 2 names two slots: what lay in 20 is found in 30 afterwards.
    receive(WireBytes().i16(102).i8(2).i16(20).i16(30));
    receive(WireBytes().i16(125).i16(30).i32(501).i8(0).i32(1));
    EXPECT_EQ(bag->getPlayerItemBySlotPos(30)->itemID, 501);
    receive(WireBytes().i16(102).i8(3).object(itemBytes(22, 503)));
    EXPECT_EQ(bag->getItemCountFromBag(503), 1);
}

TEST_F(Pushes, ChangeThePlayerAndItsPets) {
    using namespace TAVAttrID;
    // Operation 2 sets an attribute and operation 1 adds to it: 900 and then -100 make 800. The id
    // must be the player's own, so the 5 for the neighbouring id changes nothing.
    const auto alter = [](int id, int op, int attribute, int value) {
        receive(WireBytes().i16(101).i32(id).i8(1).i8(op).i16(attribute).i32(value));
    };
    alter(kRose, 2, Money1, 900);
    alter(kRose, 1, Money1, -100);
    alter(kRose + 1, 2, Money1, 5);
    EXPECT_EQ(player->get(Money1), 800) << "what others own isn't the player's";
    alter(kRose, 2, CompleteMission, 107);
    EXPECT_TRUE(player->isMissionComplete(107));
    EXPECT_EQ(CWorld::instance()->getSpecialMissionlAniID(), 216);

    // The pet's record ends after its id. It must still become a pet, with the missing fields left
    // for later pushes.
    receive(WireBytes().i16(123).i8(1).i32(kRose).object(WireBytes().i32(kFox)));
    TAVPet* fox = player->getPet(kFox);
    ASSERT_NE(fox, nullptr);
    receive(WireBytes().i16(124).i32(kFox).i8(1).i8(2).i16(Level).i32(12));
    EXPECT_EQ(fox->get(Level), 12);
    // Operation 6 gives the pet its battle position, which comes before the pet's id in the
    // message. Operation 4 takes it out of battle again, and -1 then means that it has no
    // position.
    receive(WireBytes().i16(123).i8(6).i32(kRose).i8(2).i32(kFox));
    EXPECT_EQ(player->getBattlePetPos(kFox), 2);
    receive(WireBytes().i16(123).i8(4).i32(kRose).i32(kFox));
    EXPECT_EQ(player->getBattlePetPos(kFox), -1);

    // In message 107 the first byte adds (1) or removes (2) a skill, and the second says whether
    // the id after it is the player's (0) or a pet's (2). Adding sends the whole skill, removing
    // just its id.
    const WireBytes skill = WireBytes().i32(31).i8(1).i8(0);
    receive(WireBytes().i16(107).i8(1).i8(2).i32(kFox).object(skill));
    EXPECT_EQ(fox->getSkillSize(), 1);
    receive(WireBytes().i16(107).i8(1).i8(0).i32(kRose + 1).object(skill));
    EXPECT_EQ(player->getSkillSize(), 0);
    receive(WireBytes().i16(107).i8(2).i8(2).i32(kFox).i32(31));
    EXPECT_EQ(fox->getSkillSize(), 0);
    receive(WireBytes().i16(135).i8(1).i16(2).i32(31).i32(32));
    EXPECT_EQ(player->m_autoSkillList[1], 32);
    receive(WireBytes().i16(126).i8(1).i16(2).i32(8).i32(9));
    EXPECT_THAT(player->m_formulaList, testing::IsSupersetOf({8, 9}));

    // Removing the pet has to come last, because the skill checks above still need it.
    receive(WireBytes().i16(123).i8(2).i32(kRose).i32(kFox));
    EXPECT_EQ(player->getPet(kFox), nullptr);
}

TEST_F(Pushes, OpenTheCalendarOfSignIns) {
    CWorld* world = CWorld::instance();
    player->setCheckInCount(5);
    world->setHasCheckInReward(true);
    // The number 4 announces four bytes, one per day. With 1, 0, 1, 0 the waiting reward stays;
    // with 1, 0, 2, 0 it is gone, and the count has fallen from 5 to 1. The due flag is lowered in
    // both rounds, so that each push has to raise it anew.
    for (const int today : {1, 2}) {
        world->setLoginRewardDue(false);
        receive(WireBytes().i16(144).i8(12).i16(4).i8(1).i8(0).i8(today).i8(0));
        EXPECT_TRUE(world->isLoginRewardDue());
        EXPECT_EQ(world->getHasCheckInReward(), today == 1) << "only an open day ends the last one";
    }
    EXPECT_EQ(player->getCheckInCount(), 1) << "in the new month";
}

/// While the player is in a window over the map, others go on walking.
TEST_F(Pushes, PlaceWhoWalksUnseen) {
    constexpr int kStranger = 20001;
    const auto record = engine::adopt(new TAVMapPlayer);
    record->m_id = kStranger;
    // The stranger must be on the map first, as the push carries no more than an id and a goal. No
    // frame runs in between, so the goal has to be taken over at once.
    CModel* stranger = CWorld::instance()->addMapPlayer(record);
    ASSERT_NE(stranger, nullptr);
    receive(WireBytes().i16(106).i32(kStranger).i8(12).i8(40));
    EXPECT_EQ(stranger->get(TAVAttrID::GridX), 12);
    EXPECT_EQ(stranger->get(TAVAttrID::GridY), 40);
}

/// A server's mistake, or a line that drops half a message, must never end the game.
TEST_F(Pushes, AndRepliesOfAnyBytesEndNothing) {
    const engine::LogCapture quiet;
    // The fixed seed makes the same bytes in every run, so a failure can be repeated.
    std::mt19937 random(7);
    for (int round = 0; round < 6000; ++round) {
        std::vector<uint8_t> bytes(3 + random() % 120);
        // About three bytes in four are 0 to 3, which keeps many counts and lengths small enough
        // to lead further into the parsers. The others can have any value.
        for (uint8_t& each : bytes) each = static_cast<uint8_t>(random() % 4 ? random() % 4 : random());
        bytes[0] = 0;
        // The first two bytes are the control's id, high byte first. It runs from 1 to 150, so
        // 6000 rounds try each id 40 times with different bytes and lengths.
        bytes[1] = static_cast<uint8_t>(1 + round % 150);
        const auto control =
            TAVControlDecoder::createControlWithData(bytes.data(), static_cast<int32_t>(bytes.size()));
        if (!control) continue;
        // The text is built before execute is called, so toString has to cope with the broken data
        // as well.
        SCOPED_TRACE(control->toString());
        control->execute();
    }
}
