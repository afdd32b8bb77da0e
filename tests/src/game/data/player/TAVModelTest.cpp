/*
 * Checks how a model answers for its attributes and keeps its skills, world buffs and helpers. A
 * combat attribute starts from the base field; passive skills raise that, equipment is added, and
 * world buffs raise the sum. Skills and buffs carry no numbers themselves: their IDs lead to rows
 * in the tables, so tests that need bonuses set up GameTables first. The last test counts live
 * objects to show that the model lets go of its records.
 */
#include "game/data/player/TAVModel.h"

#include <gtest/gtest.h>

#include "game/data/battle/TAVHelper.h"
#include "game/data/battle/TAVModelSkill.h"
#include "game/data/battle/TAVSkill.h"
#include "game/data/item/TAVPowerType.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/tables/CGameData.h"
#include "game/data/world/TAVWorldBuff.h"
#include "platform/engine/testing/LogCapture.h"
#include "tests/support/GameTables.h"

using engine::adopt;
using engine::Ref;

namespace {

Ref<TAVModelSkill> learned(int id, int level = 1) {
    auto skill = adopt(new TAVModelSkill);
    skill->m_skillID = id;
    skill->m_skillLevel = static_cast<uint8_t>(level);
    return skill;
}

Ref<TAVWorldBuff> worldBuff(int id) {
    auto buff = adopt(new TAVWorldBuff);
    buff->m_id = id;
    return buff;
}

// Stands in for a model that wears something: it gives one value for one kind of power, so the
// equipment's part can be switched on in the middle of a test.
class Equipped : public TAVModel {
public:
    int32_t getEquipPowerValue(int16_t type) const override { return type == kind ? value : 0; }
    int16_t kind = 0;
    int32_t value = 0;
};

}  // namespace

TEST(TAVModel, AnswersEachCombatAttributeFromItsOwnBase) {
    TAVModel model;
    // The order has to follow the attribute IDs, where a total and its base are each two apart
    // from the next. The values 100 to 109 differ so that a mixed-up field shows.
    int32_t TAVModel::*const bases[] = {
        &TAVModel::m_baseHpMax,      &TAVModel::m_baseSpeed,    &TAVModel::m_baseDodge,
        &TAVModel::m_baseResilience, &TAVModel::m_baseAtkMelee, &TAVModel::m_baseAtkMagic,
        &TAVModel::m_baseDefMelee,   &TAVModel::m_baseDefMagic, &TAVModel::m_baseCritical,
        &TAVModel::m_baseHitRate,
    };
    for (int i = 0; i < 10; ++i) model.*bases[i] = 100 + i;
    for (int i = 0; i < 10; ++i) {
        EXPECT_EQ(model.get(TAVAttrID::HpMax + 2 * i), 100 + i);
        EXPECT_EQ(model.get(TAVAttrID::BaseHpMax + 2 * i), 100 + i);
    }
}

TEST(TAVModel, LimitsRates) {
    TAVModel model;
    model.m_baseDodge = model.m_baseResilience = 12000;
    model.m_baseSpeed = -1;
    EXPECT_EQ(model.get(TAVAttrID::BaseDodge), 10000);
    EXPECT_EQ(model.get(TAVAttrID::Dodge), 10000);
    EXPECT_EQ(model.get(TAVAttrID::BaseResilience), 10000);
    EXPECT_EQ(model.get(TAVAttrID::Resilience), 12000) << "this total has no limit";
    // A negative base doesn't make a negative total.
    EXPECT_EQ(model.get(TAVAttrID::Speed), 0);
}

TEST(TAVModel, LogsWhatItIsAskedInVain) {
    const engine::LogCapture log;
    // An unknown ID gives 0 and one line in the log, so four calls leave four texts.
    for (const int attrID : {9, 48, 50, 86}) EXPECT_EQ(TAVModel().get(attrID), 0);
    EXPECT_EQ(log.texts().size(), 4u);
    EXPECT_EQ(log.texts().front(), "TAVModel::get: unknown attrID=9");
}

/// Skills raise the base, equipment comes on top, buffs raise the sum.
TEST(TAVModel, AddsBonusesInTheirOrder) {
    // Both skills lead to the same buff, so only their type decides whether it counts. Percentages
    // are in parts of 10000: 1000 is a tenth.
    const GameTables tables(
        "INSERT INTO tbl_skill(id, level, type, buff1) VALUES (9001, 1, 2, 9001), (9002, 1, 1, 9001);"
        "INSERT INTO tbl_buff_model(id, power, powerValue) VALUES (9001, 2, 1000), (9002, 2, 5000),"
        "(9003, 28, 7), (9004, 29, 10000);");
    Equipped model;
    model.m_baseAtkMelee = 200;
    model.m_baseAtkMagic = 50;
    model.addSkill(learned(9002));
    EXPECT_EQ(model.get(TAVAttrID::AtkMelee), 200) << "a skill that must be used adds nothing";
    model.addSkill(learned(9001));
    // 200 + a tenth of 200 = 220; the 30 from equipment come afterwards and aren't raised by the
    // skill.
    EXPECT_EQ(model.get(TAVAttrID::AtkMelee), 220);
    model.kind = TAVPowerType::AtkMelee;
    model.value = 30;
    EXPECT_EQ(model.get(TAVAttrID::AtkMelee), 250);
    model.addWorldBuff(worldBuff(9002));
    // Half of the whole 250 is added, equipment included.
    EXPECT_EQ(model.get(TAVAttrID::AtkMelee), 375);
    EXPECT_EQ(model.get(TAVAttrID::AtkMagic), 50);
    model.addWorldBuff(worldBuff(9003));
    model.addWorldBuff(worldBuff(9004));
    // The percentages of buffs are summed before they are applied, 50 + 100, and the fixed 7 comes
    // last: 250 * 2.5 + 7 = 632. The magic attack gets just the 100 percent and the 7.
    EXPECT_EQ(model.get(TAVAttrID::AtkMelee), 250 * 5 / 2 + 7) << "bonuses to both attacks";
    EXPECT_EQ(model.get(TAVAttrID::AtkMagic), 107);
    EXPECT_TRUE(model.isHasPassiveSkillPower(TAVPowerType::AtkMeleePercent));
    EXPECT_FALSE(model.isHasPassiveSkillPower(TAVPowerType::AtkMelee));
}

TEST(TAVModel, UsesTheAutomaticSkillsInTurn) {
    const GameTables tables("INSERT INTO tbl_skill(id, level, type) VALUES (9012, 3, 1), (9013, 1, 2);");
    TAVModel model;
    // With an empty list there is no turn to take, and the count must not be used as a divisor.
    EXPECT_EQ(model.getNextAutoSkill(5), nullptr);
    model.addSkill(learned(9012, 3));
    model.addSkill(learned(9013));
    model.m_autoSkillList = {9011, 9012, 0, -1};
    ASSERT_TRUE(model.getNextAutoSkill(5));
    // Turns wrap around the list: 5 % 4 = 1 picks 9012, at the level the model has learned.
    EXPECT_EQ(model.getNextAutoSkill(5)->getKey(), TAVSkill::getKey(9012, 3));
    // Turn 0 names a skill that isn't learned, turns 2 and 3 hold no skill ID, and -1 is no turn.
    for (const int turn : {0, 2, 3, -1}) EXPECT_EQ(model.getNextAutoSkill(turn), nullptr) << turn;

    // An index outside the list is ignored; it neither grows the list nor changes an entry.
    model.setAutoSkill(4, 9012);
    model.setAutoSkill(-1, 9012);
    EXPECT_EQ(model.m_autoSkillList.size(), 4u);
    EXPECT_EQ(model.getAutoSkill(4), -1);

    std::vector<Ref<TAVModelSkill>> active;
    model.getActiveSkillList(active);
    // 9013 is passive and so isn't listed.
    ASSERT_EQ(active.size(), 1u);
    EXPECT_EQ(active[0]->m_skillID, 9012);
}

/// Pushes drop their records once they have run.
TEST(TAVModel, KeepsAndReleasesItsRecords) {
    // Taken before the block, whose end destroys the model, so the two counts can be compared.
    const int before = engine::Object::liveObjects();
    {
        TAVModel model;
        model.addSkill(learned(1, 1));
        // The same ID replaces the earlier record, so level 2 remains; a null skill is ignored.
        model.addSkill(learned(1, 2));
        model.addSkill(nullptr);
        EXPECT_EQ(model.getSkillSize(), 1);
        // Handing the model its own table must not empty it.
        model.setSkillHash(model.getSkillHash());
        ASSERT_TRUE(model.getModelSkill(1));
        EXPECT_EQ(model.getModelSkill(1)->m_skillLevel, 2);
        model.removeSkill(1);
        EXPECT_EQ(model.getModelSkill(1), nullptr);

        model.addWorldBuff(worldBuff(3));
        model.addWorldBuff(worldBuff(3));
        // Buffs with the same ID are kept side by side, unlike skills, and removed one by one; -2
        // means none was found.
        EXPECT_EQ(model.removeWorldBuff(3), 0);
        EXPECT_EQ(model.getWorldBuffList().size(), 1u) << "one at a time";
        EXPECT_EQ(model.removeWorldBuff(4), -2);

        const auto helper = adopt(new TAVHelper);
        helper->m_id = 5;
        model.addHelper(helper);
        EXPECT_EQ(model.getHelper(5), helper.get());
        model.removeHelperByID(6);
        EXPECT_EQ(model.m_helperList.size(), 1u);
        model.removeHelperByID(5);
        EXPECT_EQ(model.getHelper(5), nullptr);
        // Left in the model so that its destruction has something to release.
        model.addSkill(learned(7));
    }
    EXPECT_EQ(engine::Object::liveObjects(), before);
}
