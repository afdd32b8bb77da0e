#include "game/data/pet/TAVPetImprove.h"

#include <UnitTest++/UnitTest++.h>

#include "game/data/tables/TAVGameDB.h"
#include "platform/engine/base/Log.h"

SUITE(PetImproveTest) {
    TEST(getData) {
        for (const int pet : {150, 1}) {
            const engine::Ref<TAVPetImprove> improvement = TAVGameDB::instance()->getPetImprove(pet);
            engine::log("%s", improvement ? improvement->toString().c_str() : "NULL");
        }
    }
}
