#pragma once

#include "game/view/popup/ClosePopMgr.h"

/// Ignores presses that follow too soon, so that the server isn't asked twice for the same thing:
///
///     if (!m_guard.takePress()) return;
class PressGuard {
public:
    bool takePress() {  ///< False when the last press was taken less than 1.5 seconds ago.
        constexpr double kSeconds = 1.5;
        if (!ClosePopMgr::hasPassed(kSeconds, m_lastPress)) return false;
        m_lastPress = ClosePopMgr::now();
        return true;
    }

private:
    double m_lastPress = 0;
};
