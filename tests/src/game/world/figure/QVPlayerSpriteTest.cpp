/*
 * Checks how a player's figure is put together from a QVIcon, a set of numbered slots whose values
 * name clothes, weapons, sex and costume. The first tests need no figure files: they pin down how
 * a number maps to a weapon type and how types, sex and stage give a file name. The later ones
 * write small sprite files, build a figure from an icon and compare its fragment numbers slot by
 * slot. An update may move the figure to another file, so those tests also check that frame and
 * animation still fit it.
 */
#include "game/world/figure/QVPlayerSprite.h"

#include <gtest/gtest.h>

#include "engine/sprite/QVAnimation.h"
#include "engine/sprite/QVSpriteData.h"
#include "game/data/player/QVIcon.h"
#include "game/world/figure/MountSprite.h"
#include "platform/engine/testing/TestDriver.h"
#include "tests/support/SpriteFiles.h"

namespace {

// The number left in a slot whose piece isn't drawn. The slot itself stays, so the positions in an
// expected outfit don't shift.
constexpr int kNothing = QVSpriteData::DEFAULT_EMPTY_FR_ID;

QVIcon iconOf(const std::map<int, int>& slots) {
    QVIcon icon;
    for (const auto& [slot, value] : slots) icon.set(slot, value);
    return icon;
}

/// The numbers of the fragment files that a sprite is drawn from.
std::vector<int> outfit(const QVSprite* sprite) {
    // The order is that of the sprite file's slots, not of the icon's. A sprite without data gives
    // an empty list, but the sprite itself must not be null.
    std::vector<int> numbers;
    const QVSpriteData* data = sprite->getSpriteData();
    for (int slot = 0; data && slot < data->getFragmentFileCount(); ++slot) {
        numbers.push_back(data->getFragmentID(slot));
    }
    return numbers;
}

class QVPlayerSpriteTest : public testing::Test {
protected:
    QVPlayerSpriteTest() { engine::TestDriver::start(); }

    void writeFigure(const std::string& name, const std::vector<int>& fragmentFiles) const {
        // Animation 0 runs through both frames, while 31 and 32 hold one frame each.
        // RidersSitAsTheirWeaponsAsk needs those two to see which pose was chosen.
        files.writeSprite(name, fragmentFiles, {frameOf({{}}), frameOf({{}})},
                          {animationOf(0, {0, 1}), animationOf(31, {0}), animationOf(32, {1})});
    }

    const SpriteFiles files;
};

}  // namespace

TEST_F(QVPlayerSpriteTest, TheFileFollowsFromSexWeaponsAndStage) {
    struct Case {
        int main, off, sex;
        bool isInBattle;
        const char* name;
    };
    // 100001 is weapon type 1 and 150000 type 5, which gives sword and axe. An off hand can be
    // dropped from the name, as beside the gun of 170001, or name the file alone, as 130000 does.
    // A sex of 2 leaves out the prefix, and battle changes the ending from m to f.
    const Case cases[] = {
        {100001, 150000, 0, false, "man_sword_axe_m"},
        {0, 0, 1, true, "woman_freehand_f"},
        {110000, 0, 2, false, "sword_m"},
        {0, 130000, 0, false, "man_blade_m"},
        {120001, 210500, 0, false, "man_blade_m"},
        {145000, 120001, 0, false, "man_axe_blade_m"},
        {170001, 100001, 0, false, "man_gun_m"},
        {210001, 0, 0, false, "man_freehand_m"},
    };
    const auto typeOf = QVPlayerSprite::getWeaponTypeByIconID;
    for (const Case& each : cases) {
        EXPECT_EQ(
            QVPlayerSprite::getSpriteName(typeOf(each.main), typeOf(each.off), each.sex, each.isInBattle),
            each.name);
    }
    EXPECT_EQ(QVPlayerSprite::getSpriteFileNameByIconID(20005), "ani/npc_5.ani");
    EXPECT_EQ(QVPlayerSprite::getSpriteFileNameByIconID(10007), "ani/mon_7.ani");
    // A number below both ranges falls back to the first monster.
    EXPECT_EQ(QVPlayerSprite::getSpriteFileNameByIconID(9), "ani/mon_1.ani");
}

TEST_F(QVPlayerSpriteTest, ANumberSaysWhatItDresses) {
    struct Case {
        int number, iconType, weaponType;
    };
    // A weapon block begins one past a multiple of ten thousand and includes the next multiple:
    // 110000 is still type 1, and 110001 begins type 2. That closing number belongs to the off
    // hand, icon slot 12, while the others shown go to slot 11.
    const Case cases[] = {{10000, -1, 0},  {10001, 1, 0},   {20000, 1, 0},    {80000, 7, 0},
                          {80001, 9, 0},   {90001, 10, 0},  {100000, 10, 0},  {100001, 11, 1},
                          {110000, 12, 1}, {110001, 11, 2}, {219999, 11, 12}, {220000, 12, 12},
                          {220001, -1, 0}};
    for (const Case& each : cases) {
        const bool isDefaultOff = QVPlayerSprite::isDefaultOffFragment(each.number);
        EXPECT_EQ(QVPlayerSprite::getIconTypeByFragmentID(each.number, isDefaultOff), each.iconType)
            << each.number;
        EXPECT_EQ(QVPlayerSprite::getWeaponTypeByIconID(each.number), each.weaponType) << each.number;
    }
}

TEST_F(QVPlayerSpriteTest, WearsWhatItsAppearanceSays) {
    writeFigure("man_sword_m", {30001, 10001, 40001, 100001, 110000, 80001, 90001, 5});
    const auto dressed = [](const std::map<int, int>& slots) {
        return outfit(QVPlayerSprite::createPlayerSprite(iconOf(slots), false));
    };
    // The file decides which slots exist, and the icon fills them. With nothing in icon slot 4,
    // 40001 disappears, but 10001 and the off hand 110000 keep the file's own numbers. Icon slot 9
    // dresses two file slots, those of 80001 and 90001, and 5 belongs to no icon slot, so it
    // stays.
    EXPECT_EQ(dressed({{11, 100007}, {3, 30002}, {9, 80003}}),
              (std::vector<int>{30002, 10001, kNothing, 100007, 110000, 80003, 80003, 5}));
    EXPECT_EQ(dressed({{11, 100007}, {1, 10009}, {4, 41000}}),
              (std::vector<int>{30001, kNothing, 41000, 100007, 110000, 80001, kNothing, 5}))
        << "a helmet hides the hair";
    // Headwear doesn't hide the hair in every case: with 46000 the 10009 stays, where 41000
    // removed it.
    EXPECT_EQ(dressed({{11, 100007}, {1, 10009}, {4, 46000}}),
              (std::vector<int>{30001, 10009, 46000, 100007, 110000, 80001, kNothing, 5}));
}

TEST_F(QVPlayerSpriteTest, WithoutItsFileItIsAManInHisShirt) {
    EXPECT_FALSE(QVPlayerSprite::createPlayerSprite(QVIcon(), true));
    writeFigure("man_freehand_m", {30001});
    // Slot 14 asks for a woman, but the man's freehand file is the one that exists. The fallback
    // keeps that file's 30001 and ignores the icon's 35002.
    const QVPlayerSprite* sprite = QVPlayerSprite::createPlayerSprite(iconOf({{14, 1}, {3, 35002}}), true);
    ASSERT_TRUE(sprite);
    EXPECT_EQ(outfit(sprite), std::vector<int>{30001});
    EXPECT_FALSE(sprite->getCurrentAnimation());
}

TEST_F(QVPlayerSpriteTest, ChangesClothesAndWeaponsWhileItMoves) {
    writeFigure("man_freehand_m", {30001, 40001});
    // The slots are in another order than in the freehand file, so numbers carried over by
    // position would end up in the wrong place.
    writeFigure("man_bow_m", {200001, 40001, 30001});
    QVPlayerSprite* sprite = QVPlayerSprite::createPlayerSprite(iconOf({{3, 30002}, {4, 40002}}), false);
    sprite->setCurrentFrameIndex(1);
    const QVIcon archer = iconOf({{3, 30002}, {11, 200007}});
    sprite->updateByIcon(archer);
    EXPECT_EQ(outfit(sprite), (std::vector<int>{200007, kNothing, 30002}));
    EXPECT_EQ(outfit(sprite), outfit(QVPlayerSprite::createPlayerSprite(archer, false)));
    EXPECT_EQ(sprite->getCurrentFrameIndex(), 1);
    // The index alone isn't enough: the frame has to come from the bow's file, since the figure
    // has changed its data.
    EXPECT_EQ(sprite->getCurrentFrame(), sprite->getFrameFromSpriteFramePart(1));
    sprite->draw();

    // The layout of the bow's file stays, yet the new numbers are still put on: 170001 takes the
    // weapon's slot and 30005 the shirt's.
    sprite->updateByIcon(iconOf({{3, 30005}, {11, 170001}}));
    EXPECT_EQ(outfit(sprite), (std::vector<int>{170001, kNothing, 30005}))
        << "nobody has drawn a gunner, so the archer stays";
}

TEST_F(QVPlayerSpriteTest, ACostumeIsNobodysToChange) {
    writeFigure("npc_5", {30001, 100001});
    // With this file present, a missing sword figure can't be the reason why the costume stays.
    writeFigure("man_sword_m", {100001});
    QVPlayerSprite* sprite = QVPlayerSprite::createPlayerSprite(iconOf({{15, 20005}}), true);
    ASSERT_TRUE(sprite);
    EXPECT_FALSE(sprite->hasEnded());
    sprite->updateByIcon(iconOf({{3, 30002}, {11, 100007}}));
    sprite->replaceFragmentFileID(30001, 30002);
    EXPECT_EQ(outfit(sprite), (std::vector<int>{30001, 100001}));

    // A costume without a file still gives a sprite, not null, and hasEnded() tells it apart from
    // one that can be shown.
    const QVPlayerSprite* absent = QVPlayerSprite::createPlayerSpriteByNPCIconID(10007);
    ASSERT_TRUE(absent);
    EXPECT_TRUE(absent->hasEnded());
}

TEST_F(QVPlayerSpriteTest, NewCharactersWearWhatNobodyGoesWithout) {
    QVIcon icon = iconOf({{4, 40007}, {13, 2}});
    // Slots 1, 3, 6 and 10 get the numbers for sex 1, slot 14 the sex itself. The 40007 in slot 4
    // is cleared, while slot 13 keeps its 2.
    QVPlayerSprite::setIconToDefault(icon, 1);
    EXPECT_EQ(icon.toString(),
              "0=0 1=15001 2=0 3=35001 4=0 5=0 6=65001 7=0 8=0 9=0 10=95001 11=0 12=0 13=2 14=1 15=0 ");
}

TEST_F(QVPlayerSpriteTest, RidersSitAsTheirWeaponsAsk) {
    writeFigure("mount_3_woman", {30001, 120001, 100001, 130000});
    const QVIcon icon = iconOf({{14, 1}, {3, 35002}, {11, 100009}, {12, 120002}});
    MountSprite* sprite = MountSprite::createMountSpriteByPlayerIcon(3, icon);
    ASSERT_TRUE(sprite);
    EXPECT_EQ(sprite->getCurrentAnimationID(), 31);
    // Callers ask for the plain animation, and the mount turns it into the pose for these weapons:
    // 1 becomes 32, as the one at the start became 31.
    sprite->setCurrentAnimationID(1);
    EXPECT_EQ(sprite->getCurrentAnimationID(), 32);
    EXPECT_EQ(outfit(sprite)[0], 35002);

    sprite->updateByIcon(iconOf({{14, 1}, {11, 100009}}));
    EXPECT_FALSE(MountSprite::createMountSpriteByPlayerIcon(4, icon));
    EXPECT_TRUE(sprite->needSwitchMountSprite(0));
    EXPECT_FALSE(sprite->needSwitchMountSprite(3));
}

TEST_F(QVPlayerSpriteTest, RidersHoldTheirOwnWeapon) {
    // A mount's file name says nothing of weapons, so the file carries several kinds. The icon's
    // 100009 may replace 100001, which is of its own type, but not the 120001 before it.
    writeFigure("mount_3_man", {120001, 100001, 110000});
    const QVSprite* sprite = MountSprite::createMountSpriteByPlayerIcon(3, iconOf({{11, 100009}}));
    EXPECT_EQ(outfit(sprite), (std::vector<int>{120001, 100009, 110000}));
}
