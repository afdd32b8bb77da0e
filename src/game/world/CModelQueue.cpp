#include "game/world/CModelQueue.h"

#include "engine/util/NotBuilt.h"

void CModelQueue::resetAllModelPotionTo(int /*gx*/, int /*gy*/) {
    notBuilt("CModelQueue::resetAllModelPotionTo");
}
