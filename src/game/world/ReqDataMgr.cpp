#include "game/world/ReqDataMgr.h"

#include <algorithm>

#include "game/TAVAction.h"
#include "game/TAVActionManager.h"
#include "game/TAVActionType.h"
#include "game/data/social/TAVReqData.h"

namespace {

int acceptanceOf(int8_t type) {
    constexpr int kNoAction = 0;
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

}  // namespace

ReqDataMgr::ReqDataMgr() = default;
ReqDataMgr::~ReqDataMgr() = default;

ReqDataMgr* ReqDataMgr::instance() {
    static auto* manager = new ReqDataMgr;  // never destroyed, like the world
    return manager;
}

void ReqDataMgr::addReqData(TAVReqData* request) {
    if (request) m_requests.insert(m_requests.begin(), request);
}

void ReqDataMgr::removeReqData(TAVReqData* request) {
    const auto found = std::ranges::find(m_requests, request, &engine::Ref<TAVReqData>::get);
    if (found != m_requests.end()) m_requests.erase(found);
}

void ReqDataMgr::cleanUp() {
    m_requests.clear();
}

int ReqDataMgr::handleReqData(const TAVReqData* request) {
    if (!request) return -1;
    TAVActionManager::instance()->addAction(new TAVAction(acceptanceOf(request->m_type), request->m_actorId));
    return 0;
}
