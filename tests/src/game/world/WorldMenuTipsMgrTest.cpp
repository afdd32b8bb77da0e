/*
 * Checks which hints the menu manager raises for the player's skills, his pets' skills and the
 * forge. Both tests enter the game with a prepared player, ask the shared manager to check, and
 * then read its flags and lists. The skill test enters anew for each case, while the forge test
 * changes one living player step by step.
 */
#include "game/world/WorldMenuTipsMgr.h"

#include "game/data/item/TAVBag.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/tables/CGameData.h"
#include "game/world/CWorld.h"
#include "services/Player.h"
#include "tests/support/InTheGame.h"

using WorldMenuTips = InTheGame;

namespace {

WorldMenuTipsMgr* tips() {
    return WorldMenuTipsMgr::instance();
}

services::Pet pet(int32_t id, int32_t level, int32_t skillLevel) {
    constexpr int32_t kSheep = 40210001, kBite = 1601;
    services::Pet pet;
    pet.id = id;
    pet.model = kSheep;
    pet.level = level;
    pet.skills = {{.id = kBite, .level = skillLevel}};
    return pet;
}

}  // namespace

TEST_F(WorldMenuTips, TellWhichSkillsCanRise) {
    constexpr int32_t kSlash = 1, kWarriorBook = 310001, kPetBook = 310020;
    struct Case {
        const char* what;
        int32_t level;
        int32_t skillLevel;
        int32_t books;
        bool canRise;
        bool canPetRise;
    };
    // In the fourth case one book each is enough for the player's skill at level 2 but not for the
    // pet's, so the two flags must be worked out apart.
    for (const auto& [what, level, skillLevel, books, canRise, canPetRise] : {
             Case{"all is there", 9, 1, 1, true, true},
             Case{"too young", 2, 2, 3, false, false},
             Case{"no book", 9, 1, 0, false, false},
             Case{"a pet needs more books with each level", 30, 2, 1, true, false},
             Case{"nothing is left to learn", 99, 5, 50, false, false},
         }) {
        SCOPED_TRACE(what);
        enter([&](services::Player& player) {
            player.level = level;
            player.skills = {{.id = kSlash, .level = skillLevel}};
            // Pet 1 is the same in each case, at level 1 with its skill already at 2, and must not
            // be listed. Pet 2 follows the case, which is why the list below holds just one pet,
            // with id 2.
            player.pets = {pet(1, 1, 2), pet(2, level, skillLevel)};
            if (books) player.items = {{25, kWarriorBook, books}, {26, kPetBook, books}};
        });
        tips()->checkAllMenuTips();
        EXPECT_EQ(tips()->getHasNewPlayerSkill(), canRise);
        EXPECT_EQ(tips()->getHasNewPetSkill(), canPetRise);
        if (canPetRise) {
            ASSERT_EQ(tips()->petsWithNewSkill.size(), 1u);
            EXPECT_EQ(tips()->petsWithNewSkill.front()->m_id, 2);
        }
    }
}

TEST_F(WorldMenuTips, TellWhatIsWorthForging) {
    // A hat of the second make takes one of the first, eight rolls of cloth and four spoons of dust.
    constexpr int32_t kOldHat = 100001, kHat = 100021, kCloth = 300003, kDust = 300008;
    enter([](services::Player& player) {
        player.level = 30;
        player.items = {{25, kOldHat}, {26, kCloth, 8}, {27, kDust, 3}};
    });
    TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    // Checks again on each call, so that a change made to the player since the last call shows in
    // the answer.
    const auto canForge = [] {
        tips()->checkMenuTips(WorldMenuTipsMgr::Forge);
        return tips()->getHasNewForge();
    };
    EXPECT_FALSE(canForge()) << "nothing learned";
    player->m_formulaList = {kHat};
    EXPECT_FALSE(canForge()) << "not enough dust";
    // Adds one spoon to the three in slot 27, which makes the four that the recipe takes.
    player->getBag()->changeItemCount(27, 1);
    EXPECT_TRUE(canForge());
    EXPECT_EQ(tips()->forgeableItems.front()->formulaID, kHat);

    // The hat has to be in the bag before its slot can be looked up and equipped. Nothing has been
    // forged, so the cloth and dust are still there and the worn hat alone turns the hint off.
    player->getBag()->addItem(CGameData::instance()->getItem(kHat), 1);
    player->getBag()->equip(player->getBag()->getSlotPosByItemID(kHat));
    EXPECT_FALSE(canForge()) << "he wears one";
}
