/*
 * Builds game objects through TAVMock, in many cases from short "key=value" texts, and logs them
 * for a reader to judge; no case here asserts a value. The cases on worlds, pets and players first
 * call a setup method of TAVMock and then read the CWorld singleton, so what one case sets up is
 * still there when the next one starts. The bag and login cases work the same way on TAVBag and
 * CLoginContext.
 */
#include "devtools/mock/TAVMock.h"

#include <UnitTest++/UnitTest++.h>

#include "devtools/mock/TAVSkillMockDataReader.h"
#include "game/data/battle/TAVModelSkill.h"
#include "game/data/battle/TAVSkill.h"
#include "game/data/item/TAVBag.h"
#include "game/data/pet/TAVPetModel.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVMountModel.h"
#include "game/data/world/TAVDungeon.h"
#include "game/net/login/CLoginContext.h"
#include "game/world/CPet.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using engine::log;

SUITE(Mock) {
    // Expects the caller to have set up the world. initMap() runs before toString(), so the log
    // shows the world with its map initialised.
    void logWorld() {
        CWorld::instance()->initMap();
        log("CWorld:\n%s\n", CWorld::instance()->toString().c_str());
    }

    /// Logs each attribute twice: as the model on the map answers it, and by the general rule of TAVModel.
    /// The two differ for pets.
    void compareAttributes(const std::string& label, const std::vector<int32_t>& ids, CModel* model,
                           const TAVModel* record) {
        // A null model or record is logged as 0 and not dereferenced, so a 0 can mean a missing
        // object as well as a real value.
        for (const int32_t id : ids)
            log("%s: attr=%d value1=%d value2=%d", label.c_str(), id, model ? model->get(id) : 0,
                record ? record->get(id) : 0);
    }

    TEST(Hello) {
        log("Hello UnitTest");
    }

    TEST(createTAVPlayer) {
        log("Hello createTAVPlayer");
        log("player=%s", TAVMock::createTAVPlayer(12345, "name=test,level=12")->toString().c_str());
    }

    // The setup call hands nothing back to the case; its effect is read from the CLoginContext
    // singleton.
    TEST(setupLoginContextFromSample) {
        TAVMock::setupLoginContextFromSample();
        log("Context=%s", CLoginContext::instance()->toString().c_str());
    }

    TEST(setupWorld) {
        TAVMock::setupWorld();
        logWorld();
    }

    TEST(setupWorldFromSample) {
        TAVMock::setupWorldFromSample();
        logWorld();
    }

    TEST(createSkill) {
        log("Skill\n%s\n", TAVMock::createSkill("id=1,level=2,name=StarFall")->toString().c_str());
    }

    TEST(createPetModel) {
        log("Pet\n%s\n", TAVMock::createPetModel("id=1,level=2,name=Rabbit")->toString().c_str());
    }

    TEST(createMountModel) {
        log("Mount\n%s\n", TAVMock::createMountModel("id=1,level=2,name=Rabbit")->toString().c_str());
    }

    TEST(createDungeon) {
        log("Dungeon\n%s\n", TAVMock::createDungeon("id=1,name=Rabbit")->toString().c_str());
    }

    TEST(createDungeonLevel) {
        log("DungeonLevel\n%s\n", TAVMock::createDungeonLevel("dungeonId=1,level=5")->toString().c_str());
    }

    // load() has to run before getSkillList(), which hands out what the reader has collected.
    TEST(loadSkill) {
        TAVSkillMockDataReader reader;
        reader.load();
        log("TAVSkillList");
        for (TAVSkill* skill : reader.getSkillList()) log("%s", skill->toString().c_str());
    }

    TEST(TAVPet) {
        const auto pet = TAVMock::createTAVPet("id=12345,name=Dragon,level=11,spirit=10002");
        log("pet=%s", pet->toString().c_str());
    }

    // The world comes first because the pet's owner is the model ID of the world's own player.
    // TEST puts "Test" before the name of the class it makes, so this case doesn't clash with the
    // type CPet.
    TEST(CPet) {
        TAVMock::setupWorld();
        const int owner = CWorld::instance()->getMyModelID();
        log("pet=%s", TAVMock::createCPet(12345, owner, 10002, "level=22")->toString().c_str());
    }

    // The pets are added to the player data held by the world, so the lists logged below come from
    // that same object.
    TEST(addSamplePets) {
        TAVMock::setupWorld();
        TAVPlayer* player = CWorld::instance()->getMyPlayerData();
        TAVMock::addSamplePets(*player);
        log("addSamplePet");
        log("battlePet: %s", player->toStringBattlePet().c_str());
        log("Pet: %s", player->toStringPetList().c_str());
        // There may be no main battle pet, hence the "null" in the log line.
        TAVPet* pet = player->getMainBattlePet();
        log("battlePetID=%d pet=%s", player->getMainBattlePetID(), pet ? pet->toString().c_str() : "null");
    }

    // Sets the attributes of the live player and of models made from its pets beside those of the
    // data records they rest on. The player's model comes from the world, while the pet models are
    // made here for the comparison alone.
    TEST(samplePlayerAndPet) {
        const std::vector<int32_t> ids = {TAVAttrID::Hp, TAVAttrID::HpMax};
        TAVMock::setupWorld();
        CPlayer* player = CWorld::instance()->getMyPlayer();
        compareAttributes("Player", ids, player, player->getPlayerData());

        // The list holds counted references, which keep the pets alive while the loop works with
        // plain pointers.
        std::vector<engine::Ref<TAVPet>> pets;
        player->getPetList(pets);
        int i = 0;
        for (TAVPet* pet : pets) {
            // adopt() takes over the new model, so it is released at the end of each pass without
            // a delete.
            const auto model = engine::adopt(new CPet(pet));
            // The casts make the arguments fit %lld and %d; a variadic call doesn't convert them
            // to what the format asks for.
            log("Model ID=%lld cModel.modelID=%d petData.id=%d",
                static_cast<long long>(model->getFullModelID()), static_cast<int>(model->getModelID()),
                pet->m_id);
            // The labels count up from "Pet-0" in list order, since i++ passes on the old value.
            compareAttributes(engine::formatted("Pet-%d", i++), ids, model, pet);
        }
    }

    TEST(createPlayerItem) {
        log("pItem=%s", TAVMock::createPlayerItem("id=1234,slot=2,count=3")->toString().c_str());
    }

    TEST(setupSampleBag) {
        TAVMock::addSampleBag();
        log("=== BAG ===\n%s\n", TAVBag::instance()->toString().c_str());
    }

    // The item and its clone are logged one under the other, so a field that differs between them
    // stands out.
    TEST(itemClone) {
        const auto item = TAVMock::createPlayerItem("id=12345,count=33");
        log("ITEM: %s", item->toString().c_str());
        log("CLONE: %s", item->clone()->toString().c_str());
    }

    TEST(createModelSkill) {
        log("ModelSkill: %s", TAVMock::createModelSkill("id=1,level=2")->toString().c_str());
    }
}
