/*
 * Checks how a pet's attributes follow from level, base, quality, talent and fruits, how set and
 * add keep them in range, and how a pet is read from bytes or from a map. A total is the grown
 * base times the quality factor, with the talent's share and the fruits on top. The fixture
 * changes the static factor for quality 0 and puts it back, so that the expected numbers don't
 * depend on the configuration.
 */
#include "game/data/pet/TAVPet.h"

#include <gtest/gtest.h>

#include "game/data/battle/TAVModelSkill.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/world/TAVWorldBuff.h"
#include "tests/support/WireBytes.h"

using namespace TAVAttrID;

namespace {

/// Pets of quality 0 have the factor that the table's default gives.
class TAVPetTest : public testing::Test {
protected:
    // Keeps the static factor so that TearDown can restore it, even after a failed assertion;
    // otherwise a test's factor would leak into the next one.
    void SetUp() override { m_factor = TAVGameCfg::DEFAULT_QUALITY_BASE_VALUE; }
    void TearDown() override { TAVGameCfg::DEFAULT_QUALITY_BASE_VALUE = m_factor; }
    void useFactor(int percent) { TAVGameCfg::DEFAULT_QUALITY_BASE_VALUE = percent; }

    TAVPet pet;

private:
    int m_factor = 0;
};

}  // namespace

TEST_F(TAVPetTest, GrowsByAQuarterMoreEveryTenLevels) {
    // Up to level 10 a level adds 0.5 of the base, up to 20 it adds 0.75, up to 30 it adds 1, and
    // so on through 120. The growth up to the last full ten and that of the current ten are cut to
    // whole numbers separately: level 45 with base 7 gives 248 (from 248.5) + 52 (from 52.5) =
    // 300, not 301. Levels below 1 count as 1, and a result too large for an int stops at
    // INT32_MAX.
    const struct {
        int level, base, value;
    } cases[] = {
        {-1, 100, 100},    {1, 100, 100},
        {2, 3, 4},         {10, 100, 550},
        {11, 7, 43},       {20, 100, 1300},
        {21, 100, 1400},   {30, 100, 2300},
        {31, 7, 169},      {40, 100, 3550},
        {45, 7, 300},      {50, 100, 5050},
        {59, 7, 463},      {60, 100, 6800},
        {70, 100, 8800},   {71, 7, 631},
        {80, 100, 11050},  {81, 7, 790},
        {90, 100, 13550},  {99, 7, 1121},
        {100, 100, 16300}, {110, 100, 19300},
        {111, 7, 1373},    {120, 100, 22550},
        {121, 100, 12100}, {120, 2000000000, INT32_MAX},
    };
    for (const auto& [level, base, value] : cases) {
        EXPECT_EQ(TAVPet::getBaseAttrValue(level, base), value) << "level " << level << ", base " << base;
    }
}

TEST_F(TAVPetTest, AddsTalentAndFruitsToWhatHasGrown) {
    useFactor(120);
    pet.set(Level, 10);
    pet.set(BaseAtkMelee, 100);
    // 100 grows to 550 at level 10, and the factor of 120 percent makes it 660.
    EXPECT_EQ(pet.get(AtkMelee), 660);
    EXPECT_EQ(pet.get(MaxFruitAtkMelee), 82);
    // The fruits stop at their limit for this level, so 82 of the 500 count.
    pet.set(FruitAtkMelee, 500);
    EXPECT_EQ(pet.get(AtkMelee), 660 + 82);
    pet.set(TAVAttrID::Talent, 8000);
    // The talent's share is talent / 16000 of the total without fruits: 660 * 8000 / 16000 = 330.
    EXPECT_EQ(pet.get(TalentAtkMelee), 330);
    EXPECT_EQ(pet.get(AtkMelee), 660 + 82 + 330);
    // 82 - 100 stops at 0.
    pet.add(FruitAtkMelee, -100);
    EXPECT_EQ(pet.get(FruitAtkMelee), 0);

    useFactor(100);
    pet.set(Level, 120);
    pet.set(BaseHpMax, 100000);
    pet.set(TAVAttrID::Talent, 16000);
    // A talent of 16000 doubles the 22550000; multiplying before dividing needs 64 bits.
    EXPECT_EQ(pet.get(TalentHpMax), 22550000) << "the product is more than an int holds";
}

TEST_F(TAVPetTest, RatesDontGrow) {
    pet.set(Level, 30);
    pet.set(BaseDodge, 15000);
    EXPECT_EQ(pet.get(BaseDodge), 10000);
    pet.set(BaseCritical, 500);
    // Level 30 would have made 11500 of a growing base of 500; a rate stays as it is.
    EXPECT_EQ(pet.get(Critical), 500);
    EXPECT_EQ(pet.get(MaxFruitHitRate), 240);
    pet.add(FruitCritical, 1000);
    // 500 + 240, since the fruit for this rate is cut to the limit at level 30.
    EXPECT_EQ(pet.get(Critical), 740);
}

TEST_F(TAVPetTest, KeepsItsLimits) {
    // Setting Hp stores even a negative number, while adding to it below stops at the maximum of
    // 50.
    pet.set(Hp, -5);
    EXPECT_EQ(pet.get(Hp), -5);
    useFactor(100);
    pet.set(BaseHpMax, 50);
    pet.add(Hp, INT32_MAX);
    EXPECT_EQ(pet.get(Hp), 50);
    pet.set(Exp, INT32_MAX);
    // The sum would overflow an int, so it has to be limited before it is stored.
    pet.add(Exp, INT32_MAX);
    EXPECT_EQ(pet.get(Exp), INT32_MAX);
    pet.add(Level, 1000);
    EXPECT_EQ(pet.get(Level), TAVGameCfg::MAX_PET_LEVEL);
    // A pet has no money, and false tells the caller that the attribute wasn't taken.
    EXPECT_FALSE(pet.set(Money1, 5));
}

TEST_F(TAVPetTest, KnowsWhatEachFruitRaises) {
    useFactor(100);
    pet.set(Level, 10);
    // The base of a total has the next ID, and totals lie two apart, so this loop sets the ten
    // bases. 1000 leaves room for the 5 points of fruit added below.
    for (int total = HpMax; total <= HitRate; total += 2) pet.set(total + 1, 1000);
    const int raised[] = {Speed,    HpMax,   AtkMelee, AtkMagic, DefMelee,
                          DefMagic, HitRate, Critical, Dodge,    Resilience};
    for (int value = 1; value <= 10; ++value) {
        const int fruit = TAVPet::getFruitAttrIDByValue(value);
        const int total = TAVPet::getBaseAttrIDByFruitAttrID(fruit);
        EXPECT_EQ(total, raised[value - 1]);
        const int before = pet.get(total);
        pet.add(fruit, 5);
        EXPECT_EQ(pet.get(total), before + 5);
        // The ID of a fruit's limit is the fruit's own plus 10; the IDs must keep that distance.
        EXPECT_EQ(pet.getMaxValueByAttrID(fruit), pet.get(fruit + 10));
    }
    EXPECT_EQ(TAVPet::getFruitAttrIDByValue(11), -1);
    EXPECT_EQ(TAVPet::getBaseAttrIDByFruitAttrID(HpMax), 0);
    EXPECT_EQ(pet.getMaxValueByAttrID(HpMax), 0);
}

TEST_F(TAVPetTest, ReadsItsRecord) {
    const WireBytes skill = WireBytes().i32(501).i8(2).i8(1);
    const WireBytes betterSkill = WireBytes().i32(501).i8(3).i8(1);
    const WireBytes buff = WireBytes().i32(601).i64(0);
    // Nearly all fields get a number of their own, so two that are swapped show up in the text
    // below. The bases and the fruits come in different orders: the first base is for HpMax, the
    // first fruit for AtkMagic.
    WireBytes bytes = WireBytes().i32(1).text("Dragon").i16(130).i32(2).i32(3).i32(4).i8(5);
    for (int base = 11; base <= 20; ++base) bytes.i32(base);
    bytes.i32(21).i32(22).i32(31).i32(32).i32(33).i32(34).i8(41).i8(42).i8(43).i32(44).i8(1).i8(-1);
    for (int fruit = 51; fruit <= 60; ++fruit) bytes.i32(fruit);
    bytes.list({skill, betterSkill}).list({buff}).i8(7);
    bytes.readInto(pet);
    // Reading twice must replace the lists, not append to them: there is still one buff
    // afterwards. Of the two records for skill 501 the later one, level 3, remains.
    bytes.readInto(pet);

    EXPECT_EQ(pet.toString(),
              " m_id=1 m_type=2 m_name=Dragon m_level=130 m_atkType=5 m_hp=0 m_spriteID=21 m_baseHpMax=11"
              " m_baseSpeed=16 m_baseDodge=17 m_baseResilience=20 m_baseAtkMelee=13 m_baseAtkMagic=12"
              " m_baseDefMelee=14 m_baseDefMagic=15 m_baseCritical=18 m_baseHitRate=19 m_firstDialog="
              " m_winDialog= m_deadDialog= m_modelId=44 m_ownerID=22 m_exp=2 m_expMax=3 m_talent=4"
              " m_fruitSpeed=55 m_fruitHpMax=56 m_fruitAtkMelee=52 m_fruitAtkMagic=51 m_fruitDefMelee=54"
              " m_fruitDefMagic=53 m_fruitHitrate=59 m_fruitCritical=57 m_fruitDodge=58 m_fruitResilience=60"
              " m_activeSkill1=0 m_activeSkill2=0 m_quality=41 m_race=42 m_birthPlace=43 m_isBinding=1"
              " m_rLevel=-1");
    EXPECT_EQ(pet.m_autoSkillList, (std::vector<int32_t>{31, 32, 33, 34}));
    EXPECT_EQ(pet.toStringSkillList(), " m_skillID=501 m_skillLevel=3 m_type=1");
    ASSERT_EQ(pet.getWorldBuffList().size(), 1u);
    EXPECT_EQ(pet.getWorldBuffList()[0]->m_id, 601);
    EXPECT_EQ(pet.get(Job), 7);
}

TEST_F(TAVPetTest, IsWrittenByHandWithShortOrLongKeys) {
    // The short key id wins over m_id, and m_expMax is 100 though no key gives it.
    pet.fromHashData({{"id", "5"}, {"m_id", "6"}, {"m_name", "Dragon"}, {"sprite", "9"}});
    EXPECT_EQ(pet.m_id, 5);
    EXPECT_EQ(pet.m_name, "Dragon");
    EXPECT_EQ(pet.m_spriteID, 9);
    EXPECT_EQ(pet.m_expMax, 100);
}

TEST_F(TAVPetTest, SortsTheWeakerFirst) {
    TAVPet other;
    pet.m_level = other.m_level = 10;
    pet.m_rLevel = 1;
    // The level decides first and m_rLevel breaks a tie; a null pet is never sorted before another
    // here.
    EXPECT_TRUE(TAVPet::sortPetByLevelAndRLevel(&other, &pet));
    EXPECT_FALSE(TAVPet::sortPetByLevelAndRLevel(&pet, &other));
    other.m_level = 11;
    EXPECT_TRUE(TAVPet::sortPetByLevelAndRLevel(&pet, &other));
    EXPECT_FALSE(TAVPet::sortPetByLevelAndRLevel(nullptr, &pet));
}
