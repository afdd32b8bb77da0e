/*
 * Reads the data of a battle and starts it, either for real or in a replay. Execute clears the
 * animation processor, stores the data, builds the scene, tells the world how that went and fades
 * over. A replay skips all of this and gets the same data through playIn.
 */
#include "game/answers/push/TAVControlBattleStart.h"

#include "engine/util/QVDataBlock.h"
#include "game/battle/BattleAniPlay.h"
#include "game/battle/TAVAniControlProcessor.h"
#include "game/battle/TAVBattle.h"
#include "game/view/battle/TAVBattleScene.h"
#include "game/view/scene/TAVReplaceSceneAction.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlBattleStart::toString() {
    return "BattleStart " + TAVControl::toString() +
           (battleData ? "\n" + battleData->toString() : " battle is NULL");
}

void TAVControlBattleStart::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    battleData = in->readObject<TAVBattleData>();
}

void TAVControlBattleStart::execute() {
    log("[ZMsgRec] TAVControlBattleStart::execute");
    log("[ZMsgRec] INFO: %s", toString().c_str());
    TAVAniControlProcessor::instance()->cleanup();
    TAVBattle::instance()->saveBattleData(battleData);
    TAVBattleScene* scene = TAVBattleScene::create();
    // Without a scene the world hears that the battle didn't start, and the current scene stays.
    // The battle data has been saved by then.
    if (!scene) return CWorld::instance()->battleNotStarted();
    CWorld::instance()->battleStarted();
    constexpr float kFadeSeconds = 0.6f;
    TAVReplaceSceneAction::fadeTo(scene, kFadeSeconds);
}

void TAVControlBattleStart::playIn(BattleAniPlay& replay) const {
    replay.executeBattleStart(battleData);
}
