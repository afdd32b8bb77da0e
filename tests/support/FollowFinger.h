#pragma once

#include <gtest/gtest.h>

#include <functional>

#include "game/data/config/CUserProfile.h"
#include "game/view/tutorial/TutorialData.h"
#include "game/view/tutorial/TutorialMgr.h"
#include "platform/engine/testing/TestDriver.h"
#include "tests/support/Press.h"

/// Begins a tutorial for a player who has seen only the one before it.
inline TutorialData* beginTutorial(int tutorial) {
    TutorialMgr* tutorials = TutorialMgr::instance();
    CUserProfile::instance()->resetTutorial();
    tutorials->loadTutorialDoneData();
    tutorials->doneTutorial(tutorial - 1);
    return tutorials->startTutorial(tutorial);
}

/// Presses where the finger of a tutorial points, step by step. After each step it calls `finish`, which can
/// wait for something that takes longer than opening a window.
inline void followFinger(
    int tutorial, const std::function<void(const TutorialStep&)>& finish = [](const TutorialStep&) {}) {
    const engine::Ref<TutorialData> data = beginTutorial(tutorial);
    ASSERT_TRUE(data);
    for (const TutorialStep& step : data->getSteps()) {
        engine::TestDriver::frames(40);  // windows open meanwhile
        waitForServers();
        engine::TestDriver::tap(step.point.x, step.point.y);
        engine::TestDriver::frames(30);
        finish(step);
    }
    EXPECT_TRUE(TutorialMgr::instance()->isTutorialDone(tutorial));
}
