/*
 * Turns a path into steps and the steps into movement. initMove() fills m_moveList and gives the
 * followers the same steps; then each moveUpdate() begins a step if none is running and carries it
 * on by one tick, until endStep() puts the model on the cell. A follower keeps the leader's latest
 * steps in m_toBeMovedList and walks them only when newer ones arrive. A cancelled walk must be
 * taken back from the followers before the next one is handed out, which initMove() does first.
 */
#include "game/world/CModelMover.h"

#include <algorithm>

#include "engine/map/QVPathFinder.h"
#include "game/data/player/TAVAttrID.h"
#include "game/world/CModel.h"
#include "game/world/CModelQueue.h"
#include "game/world/CModelQueueMgr.h"
#include "platform/engine/base/Log.h"

namespace {

enum class Look { AsBefore, Left, Right };

struct Direction {
    int dx;
    int dy;
    Look look;
};

constexpr int kWait = 0;
// The index is the number of the step, so the order must match the path finder's numbers. Steps
// straight up or down keep the look the model had.
constexpr Direction kDirections[] = {
    {0, 0, Look::AsBefore},   // kWait
    {1, 0, Look::Right},      // right
    {-1, 0, Look::Left},      // left
    {0, 1, Look::AsBefore},   // down
    {0, -1, Look::AsBefore},  // up
    {-1, -1, Look::Left},     // left up
    {1, -1, Look::Right},     // right up
    {-1, 1, Look::Left},      // left down
    {1, 1, Look::Right},      // right down
};

const Direction& getDirection(int direction) {
    // Unknown numbers, NoStep among them, become a waiting step and don't move the model.
    const bool isKnown = direction > 0 && direction < static_cast<int>(std::size(kDirections));
    return kDirections[isKnown ? direction : kWait];
}

constexpr float kDefaultSpeed = 32.f / 6;  // a cell in six ticks

size_t countSteps(const std::vector<int>& steps) {
    // Waiting steps don't count, since they bring the model no further.
    return steps.size() - static_cast<size_t>(std::count(steps.begin(), steps.end(), kWait));
}

void moveFirst(std::vector<int>& from, size_t count, std::vector<int>& to) {
    const auto end = from.begin() + static_cast<ptrdiff_t>(count);
    to.insert(to.end(), from.begin(), end);
    from.erase(from.begin(), end);
}

std::string listed(const std::vector<int>& steps) {
    std::string text;
    for (const int step : steps) text += std::to_string(step) + ",";
    return text;
}

}  // namespace

CModelMover::CModelMover(CModel* model) : m_model(model), m_speed(kDefaultSpeed) {}

bool CModelMover::initMove(int gx, int gy) {
    cancelModelQueueMove(false);
    if (m_model->getModelSprite()) {
        QVPathFinder* finder = QVPathFinder::instance();
        // The path starts at m_cell, where a running step will end, so the model can finish that
        // step and go on without a jump.
        finder->CalculateMovePath(m_cell.x, m_cell.y, gx, gy);
        finder->FillLastPath(m_moveList);
    }
    const bool hasWay = !m_moveList.empty();
    // The followers need the whole list, so they get it before moveUpdate() takes the first step
    // out.
    if (hasWay) handleModelQueueMove();
    m_model->changeState(hasWay ? CModel::Walk : CModel::Stand);
    return hasWay;
}

void CModelMover::cancelMove(bool standStill) {
    cancelModelQueueMove(standStill);
    if (standStill) m_model->changeState(CModel::Stand);
}

void CModelMover::standAt(int gx, int gy) {
    m_cell = {gx, gy};
    // A half-walked step is dropped without endStep(), because the caller sets the position
    // itself. The followers aren't told.
    m_currentStep = NoStep;
    m_moveList.clear();
    m_toBeMovedList.clear();
}

void CModelMover::changeDirection(int direction) {
    m_facing = direction;
    const Look look = getDirection(direction).look;
    if (look != Look::AsBefore) m_model->setFlipX(look == Look::Right);
}

engine::Point CModelMover::getMovePixels(int direction) const {
    const Direction& step = getDirection(direction);
    // A diagonal step moves at full speed on both axes, so it takes as many ticks as a straight
    // one.
    return {static_cast<float>(step.dx) * m_speed, static_cast<float>(step.dy) * m_speed};
}

void CModelMover::moveUpdate(float /*seconds*/) {
    if (!m_model->getModelSprite()) return;
    if (!isStepping()) {
        if (m_moveList.empty()) {
            const int state = m_model->getState();
            // Idle is left alone here, so that its animation can play to the end.
            if (state == CModel::Walk || state == CModel::None) m_model->changeState(CModel::Stand);
            return;
        }
        beginStep(m_moveList.front());
        m_moveList.erase(m_moveList.begin());
    }
    if (m_currentStep != m_facing) changeDirection(m_currentStep);  // a new way may have turned the model
    updateMovePositionByFrame();
}

void CModelMover::beginStep(int direction) {
    m_currentStep = direction;
    const Direction& step = getDirection(direction);
    m_from = m_cell;
    // m_cell is already the target while the picture is still on its way. A new path or a
    // follower's placement therefore uses the cell where the step ends.
    m_cell = {m_from.x + step.dx, m_from.y + step.dy};
    m_walked = 0;
    m_waitedFrames = 0;
    m_model->changeState(CModel::Walk);
    // On a step to the left or upwards, the model counts as being in the new cell at once. On other steps, it
    // counts as being there when it has arrived.
    m_model->set(TAVAttrID::GridX, std::min(m_from.x, m_cell.x));
    // For a step left and down from (5, 5) to (4, 6), the record says (4, 5) until endStep()
    // writes (4, 6).
    m_model->set(TAVAttrID::GridY, std::min(m_from.y, m_cell.y));
}

void CModelMover::updateMovePositionByFrame() {
    m_model->resetIdleTime();
    if (m_currentStep == kWait) {
        // A wait lasts six ticks, the time of a step at the default speed on cells of 32 pixels.
        if (++m_waitedFrames >= CModel::FRAMES_PER_GRID) m_currentStep = NoStep;
        return;
    }
    m_walked += m_speed;
    // The last tick is not drawn past the cell. At speed 10 and 32 pixels, the fourth tick reaches
    // 40, and endStep() sets the exact place instead.
    if (m_walked >= static_cast<float>(CModel::PIXELS_PER_GRID)) return endStep();
    const engine::Point pixels = getMovePixels(m_currentStep);
    m_model->setSpritePosition(m_model->getWorldX() + pixels.x, m_model->getWorldY() + pixels.y);
}

void CModelMover::endStep() {
    m_currentStep = NoStep;
    m_model->set(TAVAttrID::GridX, m_cell.x);
    m_model->set(TAVAttrID::GridY, m_cell.y);
    m_model->setSpritePosition(CModel::gridXToPixelX(m_cell.x), CModel::gridYToPixelY(m_cell.y));
}

// ---- For a leader

void CModelMover::resetModelQueue(bool toPlace) {
    const engine::Ref<CModelQueue> queue = CModelQueueMgr::instance()->updateModelQueue(m_model);
    if (!toPlace || !queue) return;
    // Placing the followers empties their lists, so the leader's remaining steps must be handed
    // out after it, not before.
    queue->resetAllModelPosition();
    queue->cancelAllModelMoveList(false);
}

int CModelMover::cancelModelQueueMove(bool standStill) {
    // This must be counted before the list is cleared: it tells the followers how many steps the
    // leader won't walk.
    const size_t steps = countSteps(m_moveList);
    m_moveList.clear();
    const CModelQueue* queue = CModelQueueMgr::instance()->getModelQueueByLeader(m_model);
    // Without a queue, standStill has no effect here; cancelMove() changes the state itself.
    if (!queue) return 0;
    for (int place = 1; place < queue->getModelCount(); ++place)
        queue->getModelByOrder(place)->getMover()->shortenBy(steps);
    if (standStill) m_model->changeState(CModel::Stand);
    return queue->getModelCount();
}

void CModelMover::handleModelQueueMove() {
    const CModelQueue* queue = CModelQueueMgr::instance()->getModelQueueByLeader(m_model);
    if (!queue) return;
    for (int place = 1; place < queue->getModelCount(); ++place)
        queue->getModelByOrder(place)->getMover()->updateFollowerMoveList(m_moveList, place);
}

// ---- For a follower

void CModelMover::updateFollowerMoveList(const std::vector<int>& steps, int place) {
    if (steps.empty()) return;
    const auto kept = static_cast<size_t>(place);
    // The follower waits until he is far enough behind. At place 2 with nothing held back, a walk
    // of 5 steps gives him 2 waits and 3 steps, and the last 2 stay in m_toBeMovedList. A walk no
    // longer than his place adds no waits.
    if (m_toBeMovedList.size() < kept && kept < steps.size())
        m_moveList.insert(m_moveList.end(), kept - m_toBeMovedList.size(), kWait);
    m_toBeMovedList.insert(m_toBeMovedList.end(), steps.begin(), steps.end());
    if (m_toBeMovedList.size() > kept) moveFirst(m_toBeMovedList, m_toBeMovedList.size() - kept, m_moveList);
}

void CModelMover::cancelFollowing(bool standStill) {
    m_moveList.clear();
    m_toBeMovedList.clear();
    if (standStill) m_model->changeState(CModel::Stand);
}

void CModelMover::shortenBy(size_t steps) {
    // The unwalked steps are older than those held back, so they go in front to keep the leader's
    // order.
    m_toBeMovedList.insert(m_toBeMovedList.begin(), m_moveList.begin(), m_moveList.end());
    m_moveList.clear();
    std::erase(m_toBeMovedList, kWait);  // the next walk adds its own waiting steps
    // Suppose the leader stops after 1 of 5 steps, and place 2 has used up one wait. His 3 steps
    // and the 2 held back make 5; dropping the leader's 4 leaves the one step that was really
    // walked. The minimum keeps the size from falling below zero.
    m_toBeMovedList.resize(m_toBeMovedList.size() - std::min(m_toBeMovedList.size(), steps));
}

void CModelMover::printMove() const {
    engine::log("  MoveList[%s]\n  ToBeMoveList[%s]", listed(m_moveList).c_str(),
                listed(m_toBeMovedList).c_str());
}

void testPrintIntVector(const char* name, const std::vector<int>& values) {
    engine::log("%s vector size=%d", name, static_cast<int>(values.size()));
    for (size_t i = 0; i < values.size(); ++i) engine::log("vector [%d]=%d", static_cast<int>(i), values[i]);
}
