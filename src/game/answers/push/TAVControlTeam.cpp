/*
 * Keeps the client's teams in step with pushed changes. A Full message brings a whole team and
 * goes to processTeamData; the other ops change a team that TeamManager already knows, through
 * changeTeam. Either way three things must agree afterwards: the team data, the team id on each
 * member's model, and the queues in which models walk behind their leader. That is why the queues
 * are reset last, when data and ids are in place.
 */
#include "game/answers/push/TAVControlTeam.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/world/CModel.h"
#include "game/world/CModelQueueMgr.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "game/world/FindPathMgr.h"
#include "game/world/TeamManager.h"
#include "platform/engine/base/Log.h"

using engine::log;

namespace {

constexpr int32_t kNoTeam = -1;

/// False for somebody who isn't on the map.
bool setTeamOfModel(int32_t playerID, int32_t teamID) {
    CModel* model = CWorld::instance()->getModel(playerID);
    if (model) model->setTeamID(teamID);
    return model;
}

/// Ends the player's own path finding when he follows a team leader.
void stopOwnWay() {
    CPlayer* player = CWorld::instance()->getMyPlayer();
    FindPathMgr* finder = FindPathMgr::instance();
    // Only a member who follows loses his path; a leader or a player without a team keeps his.
    if (player && player->isTeamMember() && finder->isFindPath()) finder->endFindPath();
}

/// Decides anew who walks behind whom, in this team and on the whole map.
void resetQueues(TAVTeam* team) {
    stopOwnWay();
    // Null stands for a dissolved team, for which only the reset of the whole map is left to do.
    if (team) CModelQueueMgr::instance()->resetModelQueueByTeam(team);
    CWorld::instance()->resetAllModelQueue();
}

}  // namespace

std::string TAVControlTeam::toString() {
    return RecordText("Team " + TAVControl::toString())
        .add("op", op)
        .add("team", team ? team->toString() : "null")
        .add("teamID", teamID)
        .add("member", member ? member->toString() : "null")
        .add("memberID", memberID);
}

void TAVControlTeam::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    op = in->readByte();
    // A Full message has no separate team id, as the team object brings its own.
    if (op == Full) {
        team = in->readObject<TAVTeam>();
        return;
    }
    teamID = in->readInt();
    if (op == Join) {
        member = in->readObject<TAVMember>();
    } else {
        // Leave, Appoint and Dissolve all have this second number in the block, though Dissolve
        // makes no use of it.
        memberID = in->readInt();
    }
}

void TAVControlTeam::execute() {
    log("TAVControlTeam::execute");
    if (op == Full) {
        processTeamData();
    } else if (const engine::Ref<TAVTeam> known = TeamManager::instance()->getTeam(teamID)) {
        changeTeam(*known);
    }
    // Announced after the change, so that whoever reacts to the action finds the new state.
    TAVActionManager::instance()->addAction(TAVActionType::TeamChanged);
}

void TAVControlTeam::processTeamData() {
    if (!team) return;
    TeamManager::instance()->addTeam(team);
    for (const auto& each : team->members) {
        // A member who isn't on the map is only logged; he still belongs to the team just stored.
        if (!setTeamOfModel(each->playerId, team->id))
            log("processTeamData: model is null palyerID = %d", each->playerId);
    }
    if (team->getSize() > 0) resetQueues(team);
}

void TAVControlTeam::changeTeam(TAVTeam& known) {
    switch (op) {
        case Join:
            // If the team doesn't take the member, neither his model nor the queues are touched.
            if (known.addMember(member) != TAVTeam::Added) break;
            setTeamOfModel(member->playerId, known.id);
            resetQueues(&known);
            break;
        case Leave:
            known.removeMember(memberID);
            setTeamOfModel(memberID, kNoTeam);
            resetQueues(&known);
            break;
        case Appoint:
            // Must come before setLeader, since getLeaderID would then give the new leader. When 5
            // hands over to 9, the queue of 5 is removed first, then 9 is set and the queues are
            // built again.
            CModelQueueMgr::instance()->removeModelQueueByLeaderID(known.getLeaderID());
            known.setLeader(memberID);
            resetQueues(&known);
            break;
        case Dissolve:
            for (const auto& each : known.members) setTeamOfModel(each->playerId, kNoTeam);
            // The Ref in execute still holds the team, so known can be used below after the
            // manager has let go of it.
            TeamManager::instance()->removeTeam(teamID);
            CModelQueueMgr::instance()->removeModelQueueByLeaderID(known.getLeaderID());
            resetQueues(nullptr);
            break;
        default:
            break;
    }
}
