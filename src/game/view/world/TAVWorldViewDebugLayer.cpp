#include "game/view/world/TAVWorldViewDebugLayer.h"

#include "engine/util/NotBuilt.h"

TAVWorldViewDebugLayer* TAVWorldViewDebugLayer::create() {
    notBuilt("TAVWorldViewDebugLayer::create");
    return nullptr;
}
