/*
 * Forwards a page change to the view and starts a tutorial when the scene is entered.
 */
#include "game/scene/TAVBlessingScene.h"

#include "game/tutorial/TutorialMgr.h"

void TAVBlessingScene::refreshBlessView(BlessViewType page) {
    // Without a view the call does nothing.
    if (getView()) getView()->refreshView(page);
}

void TAVBlessingScene::onEnter() {
    WindowScene::onEnter();
    // Comes after the base class has finished its own entering.
    TutorialMgr::instance()->startTutorial(this, TutorialData::UsePrayTicket2);
}
