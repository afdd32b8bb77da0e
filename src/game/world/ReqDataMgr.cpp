/*
 * Keeps the open requests and turns an acceptance into an action. acceptanceOf() maps the type of
 * a request to the type of its action, both for requests in the list and for createAcceptAction(),
 * which works without the list. Accepting doesn't remove anything, so the caller must use
 * removeReqData() or cleanUp() for that.
 */
#include "game/world/ReqDataMgr.h"

#include <algorithm>

#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/player/OwnCharacter.h"
#include "game/data/social/TAVReqData.h"
#include "game/world/social/ModelRelHelper.h"

namespace {

constexpr int kNoAction = 0;

int acceptanceOf(int8_t type) {
    switch (type) {
        case TAVReqData::PK:
            return TAVActionType::AcceptPk;
        case TAVReqData::InviteToTeam:
            return TAVActionType::AcceptInvite;
        case TAVReqData::JoinTeam:
            return TAVActionType::AcceptJoin;
        default:
            return kNoAction;
    }
}

bool canAsk(int8_t type, const TAVModel* me, const TAVModel* other) {
    // A fight is checked even when a model is null, so this line must stay before the null test,
    // which lets team requests pass.
    if (type == TAVReqData::PK) return ModelRelHelper::canRequestPK(me, other);
    if (!me || !other) return true;
    return type == TAVReqData::InviteToTeam ? ModelRelHelper::canInviteTeam(me, other)
                                            : ModelRelHelper::canJoinTeam(me, other);
}

}  // namespace

ReqDataMgr::ReqDataMgr() = default;
ReqDataMgr::~ReqDataMgr() = default;

ReqDataMgr* ReqDataMgr::instance() {
    return OwnCharacter::part<ReqDataMgr>();
}

void ReqDataMgr::addReqData(TAVReqData* request) {
    // Inserting at the front keeps the newest request first; null is ignored.
    if (request) m_requests.insert(m_requests.begin(), request);
}

void ReqDataMgr::removeReqData(TAVReqData* request) {
    // Compares the pointers, not the contents: an equal request in another object isn't found. If
    // the same object was added twice, only its newest entry goes.
    const auto found = std::ranges::find(m_requests, request, &engine::Ref<TAVReqData>::get);
    if (found != m_requests.end()) m_requests.erase(found);
}

bool ReqDataMgr::haPKsReqK() const {
    return std::ranges::any_of(m_requests,
                               [](const TAVReqData* request) { return request->m_type == TAVReqData::PK; });
}

bool ReqDataMgr::hasTeamReq() const {
    return std::ranges::any_of(m_requests, [](const TAVReqData* request) {
        return request->m_type == TAVReqData::InviteToTeam || request->m_type == TAVReqData::JoinTeam;
    });
}

void ReqDataMgr::cleanUp() {
    m_requests.clear();
}

int ReqDataMgr::handleReqData(const TAVReqData* request) {
    if (!request) return -1;
    TAVActionManager::instance()->addAction(new TAVAction(acceptanceOf(request->m_type), request->m_actorId));
    return 0;
}

TAVAction* ReqDataMgr::createAcceptAction(int32_t playerID, int8_t type, const TAVModel* me,
                                          const TAVModel* other) {
    const int action = acceptanceOf(type);
    // The type is tested first, because canAsk() would treat an unknown type like a wish to join a
    // team.
    return action != kNoAction && canAsk(type, me, other) ? new TAVAction(action, playerID) : nullptr;
}
