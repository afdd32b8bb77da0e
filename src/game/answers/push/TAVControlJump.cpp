/*
 * Brings players onto the current map or takes one off it. An entering group may come with a team,
 * which decides how the followers' queues are rebuilt: once for the whole team, or per player
 * without one.
 */
#include "game/answers/push/TAVControlJump.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/world/CModel.h"
#include "game/world/CModelMover.h"
#include "game/world/CModelQueueMgr.h"
#include "game/world/CWorld.h"
#include "game/world/TeamManager.h"
#include "platform/engine/base/Log.h"

std::string TAVControlJump::toString() {
    return RecordText("Jump " + TAVControl::toString())
        .add("m_op", m_op)
        .add("m_mapID", m_mapID)
        .add("m_playerID", m_playerID);
}

void TAVControlJump::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    m_op = in->readByte();
    // The layout after an unknown op isn't known, so reading stops. Execute then matches neither
    // Enter nor Leave.
    if (m_op != Enter && m_op != Leave) {
        engine::log("ControlJump.fromBytes: unknown op, op= %d", m_op);
        return;
    }
    m_mapID = in->readLong();
    if (m_op == Leave) {
        m_playerID = in->readInt();
        return;
    }
    players = in->readObjectList<TAVMapPlayer>();
    m_team = in->readObject<TAVTeam>();
}

void TAVControlJump::execute() {
    CWorld* world = CWorld::instance();
    if (m_mapID != world->getMapID()) return;  // the player has left it meanwhile
    // The own character is never removed by this push.
    if (m_op == Leave && m_playerID != world->getMyModelID()) world->removePlayer(m_playerID, true);
    if (m_op != Enter) return;
    for (const auto& player : players) {
        CModel* model = world->addMapPlayer(player);
        if (!m_team && model && model->getMover()) model->getMover()->resetModelQueue(true);
    }
    if (!m_team) return;
    // The players are on the map and the team is registered before its queue is reset, so the
    // reset can find both.
    TeamManager::instance()->addTeam(m_team);
    CModelQueueMgr::instance()->resetModelQueueByTeam(m_team);
}
