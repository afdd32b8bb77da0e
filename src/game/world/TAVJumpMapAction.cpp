/*
 * Carries a jump to another map as an action. The constructor only stores the kind and the
 * destination; execute() resets the sync manager first and then sends the request that fits the
 * kind.
 */
#include "game/world/TAVJumpMapAction.h"

#include "game/data/TAVActionType.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/net/TAVSyncManager.h"
#include "game/net/requests/TravelRequests.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

TAVJumpMapAction::TAVJumpMapAction(int kind, int32_t mapID, int16_t gx, int16_t gy)
    : TAVAction(TAVActionType::JumpMap), m_kind(kind), m_mapID(mapID), m_gx(gx), m_gy(gy) {}

void TAVJumpMapAction::execute() {
    engine::log("Jump Map Action is executed!!!");
    TAVSyncManager::instance()->reset();
    engine::log("Jump To Map map=%d gx=%d gy=%d", m_mapID, m_gx, m_gy);
    if (m_kind == OverLand)
        TravelRequests::sendWorldJump(m_mapID, m_gx, m_gy);
    else if (m_kind == IntoTheDungeon)
        TravelRequests::sendJumpDungeonIn(CWorld::instance()->getCurDungeonID());
    else if (m_kind == OutOfTheDungeon || m_kind == TAVGameCfg::JUMP_OUT_GUILD_MAP)
        TravelRequests::sendJumpDungeonOut(m_mapID);
}
