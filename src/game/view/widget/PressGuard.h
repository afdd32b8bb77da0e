#pragma once

#include "game/view/popup/ClosePopMgr.h"

/// Keeps an impatient finger from asking the server for the same thing again before it can have answered:
///
///     if (!m_guard.takePress()) return;
class PressGuard {
public:
    bool takePress() {  ///< False within 1.5 seconds after the last one taken.
        constexpr double kSeconds = 1.5;
        if (!ClosePopMgr::hasPassed(kSeconds, m_lastPress)) return false;
        m_lastPress = ClosePopMgr::now();
        return true;
    }

private:
    double m_lastPress = 0;
};
