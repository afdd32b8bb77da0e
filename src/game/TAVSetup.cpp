#include "game/TAVSetup.h"

#include "engine/util/NotBuilt.h"

void TAVSetup::setUp() {
    notBuilt("TAVSetup::setUp");
}

void TAVSetup::becomeBackground() {
    notBuilt("TAVSetup::becomeBackground");
}

void TAVSetup::becomeActive() {
    notBuilt("TAVSetup::becomeActive");
}

void TAVSetup::tearDown() {
    notBuilt("TAVSetup::tearDown");
}
