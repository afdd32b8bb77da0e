/*
 * Carries what all scenes share: cleaning up resources on entry, the horn banner, running posted
 * actions and syncing. Each frame, update runs the actions first and syncs afterwards. Actions run
 * only in the scene that is really running, so during a transition they wait; once a change is
 * asked for, new ones are kept for the next scene.
 */
#include "game/view/scene/TAVBaseScene.h"

#include "engine/graphics/PictureSheets.h"
#include "engine/resource/QVResourceManager.h"
#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/net/TAVSyncManager.h"
#include "game/view/PanelSpeaker.h"
#include "game/view/TAVLoadingBar.h"
#include "game/view/login/TAVNetworkActionListener.h"
#include "game/view/scene/SceneLayer.h"
#include "game/view/widget/Toasts.h"
#include "game/view/widget/Touches.h"
#include "platform/engine/tree/Director.h"

using engine::Director;

TAVBaseScene* TAVBaseScene::getCurrentBaseScene() {
    return dynamic_cast<TAVBaseScene*>(Director::instance()->runningScene());
}

void TAVBaseScene::onEnter() {
    Scene::onEnter();
    // During a transition the old scene still holds its resources, so this call can't free them;
    // onTransitionEnd repeats it.
    QVResourceManager::instance()->releaseUnusedResource();
    PictureSheets::instance()->startAfresh();
    scheduleUpdate();
    Touches::resetHighestTouchPriorityValue();
    m_speakerView = PanelSpeaker::createView();
    // Without a banner the scene still works: showSpeakerView checks the pointer again.
    if (!m_speakerView) return;
    addChild(m_speakerView, SceneLayer::Horn);
    // Hidden until showSpeakerView starts it.
    m_speakerView->setVisible(false);
}

void TAVBaseScene::onExit() {
    Scene::onExit();
    unscheduleUpdate();
}

void TAVBaseScene::onChangeAsked() {
    Scene::onChangeAsked();
    TAVActionManager::instance()->keepNewActionsForNextScene();
}

void TAVBaseScene::onTransitionEnd() {
    Scene::onTransitionEnd();
    // only now has the old scene released its resources
    QVResourceManager::instance()->releaseUnusedResource();
}

void TAVBaseScene::update(float seconds) {
    Scene::update(seconds);
    // While a transition runs, the running scene is the transition itself, so getCurrentBaseScene
    // gives null and this test fails.
    if (getCurrentBaseScene() == this) {  // the transition to this scene is over
        executeActions();
        TAVNetworkActionListener::instance()->askAgain();
    }
    // Outside the test above, so syncing doesn't wait for the end of a transition.
    if (m_syncEnabled) TAVSyncManager::instance()->updateAndSync(seconds);
}

void TAVBaseScene::executeActions() {
    TAVActionManager::instance()->executeAllActions();
}

// Both tests look only at the type, so an action of another type passes through without effect
// here.
void TAVBaseScene::actionWillExecute(TAVAction* action) {
    if (action->type == TAVActionType::ShowToast) Toasts::showToastText(action->text1);
    if (action->type == TAVActionType::NothingAwaited) TAVLoadingBar::hide();
}

void TAVBaseScene::showSpeakerView() {
    if (m_speakerView) m_speakerView->play();
}

void TAVBaseScene::backToPreviousScene() {
    Director::instance()->popScene();
}
