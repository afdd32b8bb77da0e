#include "game/world/TAVMapPlayerLayer.h"

#include "engine/util/NotBuilt.h"
#include "game/world/CNPC.h"

TAVMapPlayerLayer::~TAVMapPlayerLayer() = default;
