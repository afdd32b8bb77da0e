/*
 * Passes refreshes on to the window while there is one, and starts a tutorial after the base scene
 * has entered.
 */
#include "game/view/blessing/TAVBlessingScene.h"

#include "game/view/tutorial/TutorialMgr.h"

void TAVBlessingScene::refreshBlessView(BlessViewType page) {
    if (getView()) getView()->refreshView(page);
}

void TAVBlessingScene::onEnter() {
    WindowScene::onEnter();
    TutorialMgr::instance()->startTutorial(this, TutorialData::UsePrayTicket2);
}
