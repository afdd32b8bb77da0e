#include "game/data/pet/TAVPetGenePool.h"

#include <UnitTest++/UnitTest++.h>

#include "game/data/tables/TAVGameDB.h"
#include "platform/engine/base/Log.h"

SUITE(PetGenePool) {
    TEST(getData) {
        for (const int id : {2, 100}) {
            if (const engine::Ref<TAVPetGenePool> pool = TAVGameDB::instance()->getPetGenePool(id))
                engine::log("%s", pool->toString().c_str());
        }
    }
}
