/*
 * One manager is built on the first call of instance(). Each other method here passes its own name
 * to notBuilt and leaves the arguments it gets unused.
 */
#include "game/tutorial/TutorialMgr.h"

#include "engine/util/NotBuilt.h"

TutorialMgr* TutorialMgr::instance() {
    static TutorialMgr manager;
    return &manager;
}

void TutorialMgr::startTutorial(int /*id*/) {
    notBuilt("TutorialMgr::startTutorial");
}

void TutorialMgr::loadTutorialDoneData() {
    notBuilt("TutorialMgr::loadTutorialDoneData");
}

void TutorialMgr::update5SecondAutoFindPath(double /*now*/) {
    notBuilt("TutorialMgr::update5SecondAutoFindPath");
}

void TutorialMgr::setHintEnabled(bool /*enabled*/) {
    notBuilt("TutorialMgr::setHintEnabled");
}
