/*
 * Checks the text the log gets for a pet's skills: empty without a pet, a fixed phrase without
 * skills, otherwise a line with id and name for each.
 */
#include "game/world/CPet.h"

#include <gtest/gtest.h>

#include "tests/support/GameTables.h"
#include "tests/support/LearnedSkill.h"

TEST(CPet, ListsItsSkillsForTheLog) {
    const GameTables tables(
        "INSERT INTO tbl_skill(id, level, name) VALUES (9901, 1, '撞'), (9902, 3, '咬');");
    const auto pet = engine::adopt(new TAVPet);
    EXPECT_EQ(CPet::infoPetSkill(nullptr), "");
    EXPECT_EQ(CPet::infoPetSkill(pet), "no skills");
    pet->addSkill(learnedSkill(9901));
    pet->addSkill(learnedSkill(9902, 3));
    EXPECT_EQ(CPet::infoPetSkill(pet), "9901:撞\r\n9902:咬\r\n");
}
