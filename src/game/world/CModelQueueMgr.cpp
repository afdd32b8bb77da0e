/*
 * Keeps the list of queues, each with one leader and the models behind it, and rebuilds or
 * repositions them on request. updateModelQueue is the main way in: it drops the leader's old
 * queue, builds a new one from his team or from his pet and helpers, and stores it. The lookups
 * scan the list from the front and return plain pointers, while m_queues holds the counted
 * references. The create methods only build, so a caller who uses them directly must pass the
 * result to addModelQueue.
 */
#include "game/world/CModelQueueMgr.h"

#include <algorithm>

#include "game/data/battle/TAVHelper.h"
#include "game/data/social/TAVMember.h"
#include "game/data/social/TAVTeam.h"
#include "game/world/CHelper.h"
#include "game/world/CModelMover.h"
#include "game/world/CModelQueue.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using engine::log;

CModelQueueMgr::CModelQueueMgr() = default;
// The header only forward-declares CModelQueue. Here the full type is known when the references in
// m_queues are released.
CModelQueueMgr::~CModelQueueMgr() = default;

CModelQueueMgr* CModelQueueMgr::instance() {
    static auto* manager = new CModelQueueMgr;  // never destroyed, like the world
    return manager;
}

void CModelQueueMgr::addModelQueue(CModelQueue* queue) {
    // Null is dropped here, so updateModelQueue can pass on a failed result, and the lookups can
    // use each entry without a check.
    if (queue) m_queues.emplace_back(queue);
}

void CModelQueueMgr::removeModelQueue(CModelQueue* queue) {
    // A null argument matches no entry. removeModelQueueByLeaderID relies on this when it finds no
    // queue.
    std::erase(m_queues, queue);
}

void CModelQueueMgr::removeModelQueueByLeaderID(int64_t id) {
    removeModelQueue(getModelQueueByLeader(id));
}

void CModelQueueMgr::clean() {
    m_queues.clear();
}

// ---- Finding a queue

CModelQueue* CModelQueueMgr::getModelQueueByModel(CModel* model) {
    const auto found =
        std::ranges::find_if(m_queues, [model](const auto& queue) { return queue->containsModel(model); });
    return found != m_queues.end() ? found->get() : nullptr;
}

CModelQueue* CModelQueueMgr::getModelQueueByLeader(CModel* model) {
    return model ? getModelQueueByLeader(model->getFullModelID()) : nullptr;
}

CModelQueue* CModelQueueMgr::getModelQueueByLeader(int64_t id) {
    // A queue without a leader is passed over before its leader's ID is asked for.
    const auto found = std::ranges::find_if(
        m_queues, [id](const auto& queue) { return queue->getLeader() && queue->getLeaderModelID() == id; });
    return found != m_queues.end() ? found->get() : nullptr;
}

// ---- Making a queue

CModelQueue* CModelQueueMgr::updateModelQueue(CModel* model) {
    if (!model) return nullptr;
    // The old queue goes first, even when no new one can be made. If it stayed, the lookup by
    // leader would stop at it and never reach the new one.
    removeModelQueueByLeaderID(model->getFullModelID());
    // A team leader gets no second try: when the team queue fails, his pet and helpers are not
    // queued instead.
    CModelQueue* queue = model->isTeamLeader() ? createTeamModelQueue(model) : createNPCModelQueue(model);
    addModelQueue(queue);
    return queue;
}

CModelQueue* CModelQueueMgr::createTeamModelQueue(CModel* leader) {
    if (!leader) {
        log("createTeamModelQueue, leader is null");
        return nullptr;
    }
    if (!leader->hasTeam()) {
        log("createTeamModelQueue, model has no team, modelID=%lld",
            static_cast<long long>(leader->getFullModelID()));
        return nullptr;
    }
    if (!leader->isTeamLeader()) {
        log("createTeamModelQueue, model is not leader");
        return nullptr;
    }
    std::vector<TAVMember*> followers;
    leader->getTeamMembersWithoutMe(followers);
    // A leader who is alone in his team has nobody to lead, so he gets no queue.
    if (followers.empty()) {
        log("createTeamModelQueue, followerList is null");
        return nullptr;
    }
    auto* queue = engine::autoreleased(new CModelQueue);
    queue->addModel(leader);
    for (const TAVMember* member : followers) {
        CModel* follower = CWorld::instance()->getModel(member->playerId);
        // A member who has no model in the world is logged, and the loop goes on with the next
        // one.
        if (!follower) log("createTeamModelQueue, world.getModel is null, id=%d", member->playerId);
        queue->addModel(follower);
    }
    return queue;
}

CModelQueue* CModelQueueMgr::createNPCModelQueue(CModel* model) {
    CWorld* world = CWorld::instance();
    CModel* pet = world->getBattlePetModel(model);
    // One pet or one helper is enough for a queue.
    if (!model || (!pet && !model->hasHelper())) return nullptr;
    auto* queue = engine::autoreleased(new CModelQueue);
    queue->addModel(model);
    queue->addModel(pet);
    for (const engine::Ref<TAVHelper>& helper : model->getHelperList())
        queue->addModel(world->getModel(CHelper::getHelperModelID(model->getFullModelID(), helper->m_id)));
    return queue;
}

// ---- Placing all members of a queue

void CModelQueueMgr::resetAllModelPositionAndMoveByLeader(int64_t id) {
    // The counted reference keeps the queue alive through both calls below, even if the manager
    // drops it meanwhile.
    const engine::Ref<CModelQueue> queue = getModelQueueByLeader(id);
    if (!queue) return;
    queue->resetAllModelPosition();
    queue->cancelAllModelMoveList(true);
}

void CModelQueueMgr::resetAllModelQueueModel() {
    // The loop runs over a copy, so a change to m_queues during a reset can't break it. Each queue
    // is looked up again by its leader, so one that has been removed by then is skipped.
    for (const engine::Ref<CModelQueue>& queue : std::vector(m_queues))
        resetAllModelPositionAndMoveByLeader(queue->getLeaderModelID());
}

void CModelQueueMgr::resetModelQueueByTeam(TAVTeam* team) {
    // A missing team, or a leader who has no model in the world, ends this quietly.
    CModel* leader = team ? CWorld::instance()->getModel(team->getLeaderID()) : nullptr;
    if (leader) leader->getMover()->resetModelQueue(true);
}

std::string CModelQueueMgr::toString() const {
    std::string text = "-- size: " + std::to_string(m_queues.size()) + "\n";
    for (const engine::Ref<CModelQueue>& queue : m_queues)
        text += queue->toString() + "---------------------";
    return text;
}
