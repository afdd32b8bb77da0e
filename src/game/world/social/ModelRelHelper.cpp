/*
 * Answers yes-or-no questions about two players from their records, without keeping state. Most
 * team questions rest on getTeam, which turns a null player or a team id below 1 into null, so the
 * callers need few null checks of their own.
 */
#include "game/world/social/ModelRelHelper.h"

#include "game/data/player/TAVModel.h"
#include "game/data/social/TAVTeam.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/world/CWorld.h"
#include "game/world/TeamManager.h"

namespace {

// True for null as well, because getTeam(nullptr) is null. canRequestPK therefore relies on
// inSameMap to turn null players away.
bool speaksForItself(const TAVModel* model) {
    return !ModelRelHelper::getTeam(model) || ModelRelHelper::teamLeader(model);
}

}  // namespace

bool ModelRelHelper::inSameMap(const TAVModel* a, const TAVModel* b) {
    constexpr int32_t kMap = 9;  // no record has this value, so everybody counts as on one map
    return a && b && a->get(kMap) == b->get(kMap);
}

TAVTeam* ModelRelHelper::getTeam(const TAVModel* model) {
    return model && model->getTeamID() >= 1 ? TeamManager::instance()->getTeam(model->getTeamID()) : nullptr;
}

bool ModelRelHelper::canRequestPK(const TAVModel* a, const TAVModel* b) {
    const TAVMapInfo* map = CWorld::instance()->getTAVMapInfo();
    // Without map data, or with a PK type of 0, nobody can be challenged.
    const bool isAllowedHere = map && map->getPkType() != 0;
    return isAllowedHere && inSameMap(a, b) && speaksForItself(a) && speaksForItself(b);
}

bool ModelRelHelper::canInviteTeam(const TAVModel* a, const TAVModel* b) {
    const TAVTeam* team = getTeam(a);
    // No team of `a` is fine, a full one isn't. `b` must be outside any team, even that of `a`.
    return a && b && !(team && team->isFull()) && !getTeam(b);
}

bool ModelRelHelper::canJoinTeam(const TAVModel* a, const TAVModel* b) {
    return a && !getTeam(a) && getTeam(b);
}

bool ModelRelHelper::inSameTeam(const TAVModel* a, const TAVModel* b) {
    const TAVTeam* teamOfA = getTeam(a);
    const TAVTeam* teamOfB = getTeam(b);
    // Teams are compared by their leaders' ids, so two different team objects with one leader
    // count as the same team.
    return teamOfA && teamOfB && teamOfA->getLeaderID() == teamOfB->getLeaderID();
}

bool ModelRelHelper::teamLeader(const TAVModel* a) {
    const TAVTeam* team = getTeam(a);
    // A team that was found implies that `a` isn't null, so the order of the two tests matters.
    return team && team->getLeaderID() == a->m_id;
}

// Also true when a leader is passed as both `a` and `b`; a caller that wants another member must
// check that itself.
bool ModelRelHelper::canOperationalMember(const TAVModel* a, const TAVModel* b) {
    return inSameTeam(a, b) && teamLeader(a);
}
