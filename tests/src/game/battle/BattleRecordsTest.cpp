/*
 * Reads battle records from hand-built bytes and checks how the models and plans change
 * afterwards. The first part covers the layout of fighters and actions, whose optional or varying
 * fields must be consumed exactly for the rest to be read rightly. The others work on objects in
 * memory: slots for statuses, limits of hit points and the merging of neighbouring affects.
 */
#include <gmock/gmock.h>

#include "engine/util/QVDataBlock.h"
#include "game/battle/CBattleModel.h"
#include "game/battle/QVAnimPlan.h"
#include "game/battle/TAVBattleData.h"
#include "game/data/battle/QVPlan.h"
#include "game/data/player/TAVAttrID.h"
#include "tests/support/WireBytes.h"

using testing::ElementsAre;
using testing::HasSubstr;

namespace {

// Fourteen numbers of four bytes, 56 in all. The size is sent ahead of the icon in bytes, not in
// numbers.
constexpr int kIconBytes = 14 * 4;

/// Seven buffs, seven debuffs, then a skill id for each of 40 rounds.
WireBytes fighter(int pos, const std::string& name, int iconBytes) {
    WireBytes icon;
    // Numbers from 100 upwards show whether the icon is read from its beginning. With a size of 0
    // nothing is written, and the statuses follow at once.
    for (int i = 0; i < iconBytes / 4; ++i) icon.i32(100 + i);
    return WireBytes()
        .i8(pos)
        .i32(7001)
        .text(name)
        .i8(TAVBattleModel::Pet)
        .i32(300)
        .i32(1000)
        .i8(0)
        .text("")
        .text("")
        .text("")
        .i8(1)
        .i32(55)
        .i32(iconBytes)
        .add(icon)
        .i8(5)
        .zeros(6)
        .i8(1)
        .zeros(6)
        .i32(2101)
        .zeros(39 * 4);
}

WireBytes affect(int target, int attrID, int value) {
    return WireBytes().i8(target).i16(attrID).i32(value).i32(3).i32(4).i8(0).text("-");
}

QVAnimAffect affectOf(int8_t target, int16_t attrID, int32_t value) {
    QVAnimAffect made;
    made.setTarget(target);
    made.setAttrID(attrID);
    made.setChangeValue(value);
    return made;
}

}  // namespace

TEST(BattleRecordsTest, ReadFightersWithAndWithoutAnIcon) {
    // Guards the layout itself: 32 bytes up to the icon, with two for each empty text, then 14
    // statuses and 40 skill ids of four bytes make 206.
    ASSERT_EQ(fighter(10, "", 0).size(), 206u);
    TAVBattleData data;
    WireBytes()
        .i32(9)
        .i8(2)
        .list({fighter(10, "Rose", 0), fighter(15, "", kIconBytes)})
        .i8(1)
        .i32(185)
        .list({fighter(0, "Fox", 0)})
        .readInto(data);
    ASSERT_EQ(data.getModels().size(), 2u);
    EXPECT_EQ(data.getMonsterGroupID(), 185);
    EXPECT_EQ(data.getReservePets().at(0)->name, "Fox");
    // The icon counts its entries from 1, so the first number, 100, is found there.
    EXPECT_EQ(data.getModels()[1]->icon.get(1), 100);
    // The second fighter has 56 bytes more in the middle. If the icon were read too short or too
    // long, its statuses and skills would be wrong here.
    for (TAVBattleModel* model : data.getModels()) {
        EXPECT_THAT(model->buffs, ElementsAre(5, 0, 0, 0, 0, 0, 0));
        EXPECT_THAT(model->debuffs, ElementsAre(1, 0, 0, 0, 0, 0, 0));
        EXPECT_EQ(model->skillPerRound.size(), 40u);
        EXPECT_EQ(model->skillPerRound[0], 2101);
    }
}

TEST(BattleRecordsTest, KeepTheNewestBuffsAndTheLimitsOfHitPoints) {
    TAVBattleModel model;
    // All seven slots are taken. The oldest, the 5 in front, falls out, the others move up and the
    // new 5 goes to the end.
    model.buffs = {5, 6, 8, 5, 6, 8, 5};
    model.addValue(TAVAttrID::AddStatus, 5);
    EXPECT_THAT(model.buffs, ElementsAre(6, 8, 5, 6, 8, 5, 5));
    // Taking 6 out closes the gap, so 8 moves up behind 5 and the zeros stay at the end.
    model.buffs = {5, 6, 8, 0, 0, 0, 0};
    model.addValue(TAVAttrID::RemoveStatus, 6);
    EXPECT_THAT(model.buffs, ElementsAre(5, 8, 0, 0, 0, 0, 0));
    // With no slots at all, adding 5 must simply have no effect. Status 4 is found afterwards
    // although the buffs were emptied.
    model.buffs.clear();
    model.addStatus(5);
    EXPECT_FALSE(model.hasBuffStatus(5));
    model.addStatus(4);
    EXPECT_TRUE(model.hasBuffStatus(4));

    model.hpMax = 1000;
    // The changes add up, within 0 and hpMax: 0 + 300 = 300, then 1200 is cut to 1000, and 1000 -
    // 2000 ends at 0. Such a fighter can no longer act.
    for (const auto& [change, hp] : {std::pair{300, 300}, {900, 1000}, {-2000, 0}}) {
        model.addValue(TAVAttrID::Hp, change);
        EXPECT_EQ(model.hp, hp);
    }
    EXPECT_FALSE(model.canAct());

    CBattleModel shown(&model);
    // Rounds run from 0 to 39, so -1 and 40 lie just outside and must not write anywhere.
    for (const int round : {-1, 3, 40}) shown.setSkillCD(round, 2101);
    EXPECT_EQ(model.skillPerRound.at(3), 2101);
}

TEST(BattleRecordsTest, ReadWhatEachKindOfActionBrings) {
    const WireBytes affects = WireBytes().list({affect(4, 14, -50)});
    // The fields differ in number and width from kind to kind, and the affects follow directly
    // behind them. Reading -50 afterwards shows that a kind took exactly its own bytes. In a
    // skill, for example, 1 is the ready animation, 3 the movement, 4 the attack animation and 5
    // the last type.
    const struct {
        QVPlan::Type type;
        WireBytes fields;
        std::string text;
    } actions[] = {
        {QVPlan::Attack, WireBytes().i8(1).i8(2).i8(3),
         " m_actorMoveType=1 m_actorAttackAniID=0 m_actorAttackColType=3"},
        {QVPlan::UseSkill, WireBytes().i32(1).i32(2).i8(3).i32(4).i8(5),
         " m_actorMoveType=3 m_actorAttackAniID=4 m_actorAttackColType=5 m_actorReadyAniID=1"},
        {QVPlan::SwitchPet, WireBytes().i32(1234), "[SWITCH_PET]"},
        {QVPlan::Escape, WireBytes(), "[ESCAPE]"},
    };
    for (const auto& action : actions) {
        QVAnimPlan plan;
        WireBytes()
            .i8(15)
            .i8(4)
            .i8(action.type)
            .i8(1)
            .text("")
            .text("Hi")
            .add(action.fields)
            .add(affects)
            .readInto(plan);
        EXPECT_THAT(plan.toString(), HasSubstr(action.text));
        ASSERT_EQ(plan.getAnimAffects().size(), 1u) << action.text;
        EXPECT_EQ(plan.getAnimAffects()[0].getChangeValue(), -50);
        EXPECT_EQ(plan.getPetId(), action.type == QVPlan::SwitchPet ? 1234 : 0);
    }
}

TEST(BattleRecordsTest, GroupNeighboursThatChangeTheSame) {
    QVAnimPlan plan;
    // The first two entries for target 3 become -15, but the third stays apart as -1, so a merged
    // entry does not take in another. -7 has a neighbour with another target and one with another
    // attribute; 5 and 6 are expected to stay separate. The order is kept.
    for (const auto& [target, attrID, value] :
         {std::tuple{3, 14, -10}, {3, 14, -5}, {3, 14, -1}, {4, 14, -7}, {4, 51, 5}, {4, 51, 6}}) {
        plan.addAnimAffect(affectOf(static_cast<int8_t>(target), static_cast<int16_t>(attrID), value));
    }
    plan.groupSameAffect();
    std::vector<int32_t> values;
    for (const QVAnimAffect& affect : plan.getAnimAffects()) values.push_back(affect.getChangeValue());
    EXPECT_THAT(values, ElementsAre(-15, -1, -7, 5, 6));
}
