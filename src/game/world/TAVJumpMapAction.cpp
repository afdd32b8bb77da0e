#include "game/world/TAVJumpMapAction.h"

#include "engine/util/NotBuilt.h"
#include "game/TAVActionType.h"

TAVJumpMapAction::TAVJumpMapAction(int kind, int32_t mapID, int16_t gx, int16_t gy)
    : TAVAction(TAVActionType::JumpMap), m_kind(kind), m_mapID(mapID), m_gx(gx), m_gy(gy) {}

void TAVJumpMapAction::execute() {
    notBuilt("TAVJumpMapAction::execute");
}
