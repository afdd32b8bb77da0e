#include "game/view/player/TAVPlayerScene.h"

#include "game/view/tutorial/TutorialData.h"
#include "game/view/tutorial/TutorialMgr.h"
#include "game/world/CWorld.h"

/// The player may have come here to make room in his bag. Now the waiting reward of a dungeon can show.
TAVPlayerScene::~TAVPlayerScene() {
    CWorld::instance()->setArrangeBag(false);
}

void TAVPlayerScene::onEnter() {
    WindowScene::onEnter();
    for (const int tutorial : {TutorialData::UsePetEgg2, TutorialData::LearnSkill2, TutorialData::MakeItem2})
        TutorialMgr::instance()->startTutorial(this, tutorial);
}

void TAVPlayerScene::refreshState() {
    if (getView()) getView()->refreshStatus();
}

void TAVPlayerScene::refreshBag() {
    if (getView()) getView()->refreshBagView();
}

void TAVPlayerScene::refreshForge(int work) {
    if (getView()) getView()->refreshForgeView(work);
}

void TAVPlayerScene::refreshSkill() {
    if (getView()) getView()->refreshSkill();
}

void TAVPlayerScene::refreshWindowTitle() {
    if (getView()) getView()->refreshWindowTitle();
}

void TAVPlayerScene::playPetEggAni() {
    if (getView()) getView()->playPetEggAni();
}
