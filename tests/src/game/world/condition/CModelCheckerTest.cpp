/*
 * Checks that the model checker answers conditions about level and missions from the record of the
 * player it was given.
 */
#include "game/world/condition/CModelChecker.h"

#include <gtest/gtest.h>

#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayer.h"
#include "game/world/CPlayer.h"

namespace {

/// The own player with a record of the test.
struct Player : CPlayer {
    TAVModel* getData() override { return record; }
    engine::Ref<TAVPlayer> record = engine::adopt(new TAVPlayer);
};

}  // namespace

TEST(CModelChecker, AsksTheRecordOfThePlayer) {
    auto player = engine::adopt(new Player);
    player->record->m_level = 10;
    // Mission 3 is complete but was never marked as accepted, so the two kinds of mission
    // condition must give different answers for it.
    player->record->setMissionComplete(3, true);
    CModelChecker checker(player);
    const auto holds = [&](int32_t type, QVCondition::Op op, int32_t value) {
        const QVCondition condition(type, op, value);
        return checker.isConditionSatisfy(&condition);
    };
    EXPECT_TRUE(holds(TAVAttrID::Level, QVCondition::Equal, 10));
    EXPECT_FALSE(holds(TAVAttrID::Level, QVCondition::Less, 10));
    EXPECT_TRUE(holds(QVCondition::MissionComplete, QVCondition::NotEqual, 3))
        << "the operator doesn't matter";
    EXPECT_FALSE(holds(QVCondition::MissionComplete, QVCondition::Equal, 4));
    EXPECT_FALSE(holds(QVCondition::MissionAccept, QVCondition::Equal, 3));

    // Lets go of the test's reference. A level of 0 would be less than 10, so the false answer
    // shows that a missing player isn't taken for one at level 0.
    player = nullptr;
    EXPECT_FALSE(holds(TAVAttrID::Level, QVCondition::Less, 10)) << "he has left";
}
