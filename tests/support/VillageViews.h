#pragma once

#include "tests/support/EnterMap.h"
#include "tests/support/OpenWorld.h"
#include "tests/support/ViewTest.h"

/// The own player in the village, and an empty scene for the views that show him, without a server.
class VillageViews : public ViewTest {
protected:
    VillageViews() {
        openPackedWorld();
        enterVillage(player);
    }
    ~VillageViews() override {
        leaveMap();
        closePackedWorld();
    }

    const engine::Ref<TAVPlayer> player = engine::adopt(new TAVPlayer);
};
