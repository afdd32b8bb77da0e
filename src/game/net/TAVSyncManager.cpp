/*
 * Runs the heartbeat on its own thread and reports the player's cell from the frame loop. Each
 * enabled frame lowers the pause and then compares the current cell with the last one noted. A
 * step is sent only when the pause is over, the cell differs and the socket is idle. The thread
 * borrows the runnable, so it has to end first.
 */
#include "game/net/TAVSyncManager.h"

#include "engine/util/QVTimeUtil.h"
#include "game/data/player/OwnCharacter.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/SyncRunnable.h"
#include "game/net/TAVNetwork.h"
#include "game/net/requests/TravelRequests.h"
#include "platform/engine/base/Log.h"

namespace {

/// The cell of the own player. Call it only while somebody plays.
engine::Point playerCell() {
    const TAVPlayer* player = OwnCharacter::record();
    return {static_cast<float>(player->getGx()), static_cast<float>(player->getGy())};
}

}  // namespace

TAVSyncManager::TAVSyncManager() {
    TAVNetwork::instance();  // made first, so that it is destroyed last: the heartbeat uses it
}

TAVSyncManager::~TAVSyncManager() {
    stopSync();
}

TAVSyncManager* TAVSyncManager::instance() {
    static TAVSyncManager manager;
    return &manager;
}

void TAVSyncManager::startSync() {
    // The old thread must end before its runnable is replaced below.
    stopSync();
    m_runnable = std::make_unique<SyncRunnable>();
    m_thread =
        std::jthread([runnable = m_runnable.get()](const std::stop_token& stop) { runnable->run(stop); });
}

void TAVSyncManager::stopSync() {
    // Assigning an empty `jthread` asks the old thread to stop and waits for it. Only then can the
    // runnable be freed.
    m_thread = {};
    m_runnable.reset();
}

void TAVSyncManager::setSyncInterval(float seconds) {
    if (m_runnable) m_runnable->setSyncInterval(static_cast<int64_t>(seconds * 1000));
}

void TAVSyncManager::setSyncDelayTime(float seconds) {
    if (!m_runnable) return;
    m_runnable->setNextSyncTime(QVTimeUtil::steadyMillis() + static_cast<int64_t>(seconds * 1000));
}

void TAVSyncManager::updateAndSync(float seconds) {
    // While this is off, the pause doesn't run down either.
    if (!m_syncEnabled) return;
    update(seconds);
    syncAll();
}

bool TAVSyncManager::checkSyncMove() const {
    // The record is checked before `playerCell`, which reads it without a check.
    return m_syncMoveCD <= 0 && OwnCharacter::record() && playerCell() != m_lastSyncPos;
}

void TAVSyncManager::syncAll() {
    if (checkSyncMove()) doSyncMove();
}

void TAVSyncManager::doSyncMove() {
    // Noted even if the network is busy, so a skipped step isn't tried again from the same cell.
    // The pause isn't restarted then, and the next step can go out at once.
    m_lastSyncPos = playerCell();
    if (!TAVNetwork::instance()->isIdle()) return;  // his next step will tell the server where he is
    TravelRequests::sendMove(static_cast<int16_t>(m_lastSyncPos.x), static_cast<int16_t>(m_lastSyncPos.y),
                             OwnCharacter::mapId());
    reset();
}

void TAVSyncManager::setPlayerPos(int16_t gx, int16_t gy) {
    m_lastSyncPos = {static_cast<float>(gx), static_cast<float>(gy)};
}

std::string TAVSyncManager::toString() const {
    return engine::formatted("TAVSyncManager\nsyncMoveInterval=%f\nsyncMoveCD=%f\n", m_syncMoveInterval,
                             m_syncMoveCD);
}
