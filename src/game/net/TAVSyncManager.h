#pragma once

#include <cstdint>
#include <memory>
#include <string>
#include <thread>

#include "platform/engine/base/Geometry.h"

class SyncRunnable;

/// Keeps the server informed: a heartbeat on a thread of its own, and the player's steps, at most one a
/// second. The operations are for the main thread.
class TAVSyncManager {
public:
    static TAVSyncManager* instance();
    ~TAVSyncManager();

    // The heartbeat. The two settings do nothing while it is stopped.
    void startSync();  ///< Starts a new one, at every login to the game.
    void stopSync();
    void setSyncInterval(float seconds);
    void setSyncDelayTime(float seconds);  ///< From now to the next heartbeat.

    // Steps
    void updateAndSync(float seconds);  ///< Once a frame.
    void update(float seconds) { m_syncMoveCD -= seconds; }
    bool checkSyncMove() const;                        ///< The player has moved, and the pause is over.
    void syncAll();                                    ///< Sends the step, if `checkSyncMove` says so.
    void setSyncMove(bool on) { m_syncEnabled = on; }  ///< Off until the first world or battle scene.
    bool getSyncMove() const { return m_syncEnabled; }
    void reset() { m_syncMoveCD = m_syncMoveInterval; }
    void setPlayerPos(int16_t gx, int16_t gy);  ///< A cell that the server already knows.

    std::string toString() const;

private:
    TAVSyncManager();

    void doSyncMove();

    float m_syncMoveInterval = 1;  // seconds
    float m_syncMoveCD = m_syncMoveInterval;
    bool m_syncEnabled = false;
    engine::Point m_lastSyncPos;
    std::unique_ptr<SyncRunnable> m_runnable;
    std::jthread m_thread;  // the last field, so that it ends before the runnable, which it uses
};
