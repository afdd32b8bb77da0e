/*
 * Logs skills held by players and pets, skills made by the mock and skill rows from the game
 * database. The one CHECK is for a missing own player; everything else is left to the reader of
 * the log. SampleSkill and GetActiveskill get that player from setupSkilledPlayer(), while
 * modelSkillList builds its own player and pet.
 */
#include "game/data/battle/TAVSkill.h"

#include <UnitTest++/UnitTest++.h>

#include "devtools/mock/TAVMock.h"
#include "game/data/battle/TAVModelSkill.h"
#include "game/data/pet/TAVPet.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/tables/TAVGameDB.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using engine::log;
using engine::Ref;

SUITE(TAVSkill) {
    // Takes the base TAVModel, so that one function prints both players and pets.
    void logSkills(const char* label, const TAVModel& model) {
        log("%s Skill:\n%s\n", label, model.toStringSkillList().c_str());
    }

    void logList(const std::vector<Ref<TAVModelSkill>>& skills) {
        for (TAVModelSkill* skill : skills) log("%s", skill->toString().c_str());
    }

    /// Sets up a world with an own player who has learned skills.
    const TAVPlayer* setupSkilledPlayer() {
        TAVMock::setupWorld();
        TAVMock::addSampleModelSkill();
        // Asked for last, when the world is set up and the sample skills are added.
        const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
        // CHECK records a failure but lets the case run on, so a null player is returned as well
        // and each caller must test for it before use.
        CHECK(player);
        return player;
    }

    TEST(Hello) {
        log("Hello TAVSkill");
    }

    TEST(modelSkillList) {
        TAVPlayer player;
        player.addSkill(TAVMock::createModelSkill("id=1,level=1"));
        player.addSkill(TAVMock::createModelSkill("id=2,level=2"));
        TAVPet pet;
        pet.addSkill(TAVMock::createModelSkill("id=1010,level=1"));
        pet.addSkill(TAVMock::createModelSkill("id=1011,level=2"));
        logSkills("Player", player);
        logSkills("Pet", pet);
    }

    TEST(SampleSkill) {
        log("Hello SampleSkill");
        const TAVPlayer* player = setupSkilledPlayer();
        if (!player) return;
        logSkills("Player", *player);
        // A player may have no main battle pet; then only the player's skills are printed.
        if (const TAVPet* pet = player->getMainBattlePet()) logSkills("Pet", *pet);
    }

    TEST(GetActiveskill) {
        log("Hello GetActiveSkill");
        const TAVPlayer* player = setupSkilledPlayer();
        if (!player) return;
        std::vector<Ref<TAVModelSkill>> skills;
        player->getActiveSkillList(skills, 1);
        logList(skills);
    }

    TEST(createSampleSkillList) {
        log("Hello createSampleSkillList");
        std::vector<Ref<TAVModelSkill>> skills;
        TAVMock::createSampleSkillList(skills, {1213, 112, 110});
        logList(skills);
    }

    TEST(getSkillListByJob) {
        log("getSkillListByJob");
        TableRows<TAVSkill> skills;
        TAVGameDB::instance()->getSkillListByJob(1, &skills);
        log("getSkillListByJob size = %d", static_cast<int>(skills.size()));
        int index = 0;
        for (TAVSkill* skill : skills) log(" [%d] %s", index++, skill->toString().c_str());
    }
}
