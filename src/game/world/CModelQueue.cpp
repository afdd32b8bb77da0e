/*
 * Keeps the members in walking order, with the leader at place 0, and passes placing and
 * cancelling on to their movers. The place is also the number of steps a follower stays behind, so
 * changing the order changes the distances.
 */
#include "game/world/CModelQueue.h"

#include <algorithm>

#include "game/world/CModel.h"
#include "game/world/CModelMover.h"
#include "game/world/CModelQueueMgr.h"

CModelQueue::CModelQueue() = default;
CModelQueue::~CModelQueue() = default;

void CModelQueue::addModel(CModel* model) {
    if (model) m_models.emplace_back(model);
}

void CModelQueue::removeModel(CModel* model) {
    const auto found = std::find(m_models.begin(), m_models.end(), model);
    if (found == m_models.end()) return;
    // Those behind move up one place. If the leader goes, the next member leads.
    m_models.erase(found);
    if (m_models.size() > 1) return;
    const engine::Ref<CModelQueue> self = this;  // the manager may hold the last reference
    CModelQueueMgr::instance()->removeModelQueue(this);
}

void CModelQueue::setLeader(CModel* model) {
    const auto found = std::find(m_models.begin(), m_models.end(), model);
    // The others keep their order: from A, B, C, choosing C gives C, A, B. A model that isn't in
    // the queue changes nothing.
    if (found != m_models.end()) std::rotate(m_models.begin(), found, found + 1);
}

int64_t CModelQueue::getLeaderModelID() const {
    return getLeader() ? getLeader()->getFullModelID() : -1;
}

CModel* CModelQueue::getModel(int64_t id) const {
    const auto found =
        std::ranges::find_if(m_models, [id](const auto& model) { return model->getFullModelID() == id; });
    return found != m_models.end() ? found->get() : nullptr;
}

CModel* CModelQueue::getModelByOrder(int place) const {
    return place >= 0 && place < getModelCount() ? m_models[static_cast<size_t>(place)].get() : nullptr;
}

bool CModelQueue::containsModel(CModel* model) const {
    return std::find(m_models.begin(), m_models.end(), model) != m_models.end();
}

void CModelQueue::cancelAllModelMoveList(bool standStill) {
    if (!getLeader()) return;
    for (int place = 1; place < getModelCount(); ++place)
        getModelByOrder(place)->getMover()->cancelFollowing(standStill);
    // The lists must be empty before the leader gives out his remaining steps, or the followers
    // would walk old steps too.
    getLeader()->getMover()->handleModelQueueMove();
}

void CModelQueue::resetAllModelPosition() {
    if (!getLeader()) return;
    const CModelMover::Cell cell = getLeader()->getMover()->getCell();
    for (int place = 1; place < getModelCount(); ++place)
        getModelByOrder(place)->setPositionByGrid(cell.x, cell.y);
}

void CModelQueue::resetAllModelPotionTo(int gx, int gy) {
    if (!getLeader()) return;
    // The leader goes first, because resetAllModelPosition() reads the cell from his mover.
    getLeader()->setPositionByGrid(gx, gy);
    resetAllModelPosition();
}

std::string CModelQueue::toString() const {
    if (m_models.empty()) return "ModelQueue is empty";
    std::string text;
    for (const engine::Ref<CModel>& model : m_models)
        text += "modelID = " + std::to_string(model->getFullModelID()) + ":" + model->getName() + "\n";
    return text;
}
