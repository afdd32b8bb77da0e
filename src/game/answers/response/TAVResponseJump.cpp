/*
 * Reacts to the server's answer to a jump: a refusal only shows a toast, while a success leaves
 * the guild scene for the world.
 */
#include "game/answers/response/TAVResponseJump.h"

#include "game/view/guild/TAVGuildScene.h"
#include "game/view/scene/FreeScene.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseJump::toString() {
    return "Jump " + TAVResponse::toString();
}

void TAVResponseJump::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
}

void TAVResponseJump::execute() {
    log("ResponseJump::execute");
    if (toastFailure()) return;
    // From other scenes, or while the scene may not be replaced, no change of scene starts here.
    if (runningScene<TAVGuildScene>() && mayReplaceScene()) TAVSceneManager::gotoWorld();
    CWorld::instance()->setHasPlayTownAni(false);  // the next place shows its name
}
