/*
 * Handles the replies about the ladder, with m_op choosing the fields to read and the reaction.
 * Lists go to the open ladder views, and two of them can also open the ladder scene when it is not
 * running. A challenge and a replay share one path: the battle is decoded into controls while
 * parsing, and playBattle later hands them to a new battle scene.
 */
#include "game/answers/response/TAVResponseLadder.h"

#include "engine/util/QVDataBlock.h"
#include "game/answers/TAVControlDecoder.h"
#include "game/net/msg/TAVMsgLadder.h"
#include "game/view/battle/LadderBattleScene.h"
#include "game/view/rank/TAVRankScene.h"
#include "game/view/scene/FreeScene.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/scene/TAVReplaceSceneAction.h"
#include "game/view/scene/TAVSceneManager.h"
#include "platform/engine/base/Log.h"

using engine::log;

namespace {

// Reads the battle as one block of bytes and decodes it into controls. Without bytes the result is
// an empty list.
TAVControlDecoder::ControlList readBattle(QVDataBlock& in) {
    int32_t length = 0;
    const uint8_t* bytes = in.readDataBlock(&length);
    TAVControlDecoder::ControlList controls;
    if (bytes) TAVControlDecoder::decodeBattle(bytes, length, controls);
    return controls;
}

}  // namespace

std::string TAVResponseLadder::toString() {
    return "Ladder " + TAVResponse::toString();
}

void TAVResponseLadder::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    if (hasFailed()) return;
    m_op = in->readSignedByte();
    switch (m_op) {
        case TAVMsgLadder::GetChallengeLadder:
            challengeTimes = in->readInt();
            ladderList = in->readObjectList<TAVLadder>();
            break;
        case TAVMsgLadder::BrowseTopLadder:
            myRank = in->readInt();
            resetTime = in->readInt();
            ladderList = in->readObjectList<TAVLadder>();
            break;
        case TAVMsgLadder::GetBattleLog:
            battleLogList = in->readObjectList<TAVBattleLog>();
            break;
        case TAVMsgLadder::Challenge:
            battleControls = readBattle(*in);
            battleReward = in->readObject<TAVBattleReward>();
            // A challenge without a reward gets an empty one, so battleReward is null only when
            // the battle is a replay or nothing was read.
            if (!battleReward) battleReward = engine::adopt(new TAVBattleReward);
            break;
        case TAVMsgLadder::GetBattleData:
            battleControls = readBattle(*in);
            break;
        default:
            break;
    }
}

void TAVResponseLadder::execute() {
    log("ResponseLadder::execute");
    if (toastFailure()) {
        // No op is read from a failed reply, so the running battle scene is what shows that a
        // battle was waiting for this answer.
        if (auto* replay = runningScene<LadderBattleScene>()) replay->onLadderRefused();
        return;
    }
    log("ResponseLadder OP:%d", m_op);
    // Worked out once, before the switch can start a change of scene. It is false when the ladder
    // scene is already running, and then only the open views are refreshed.
    const bool mayOpenLadder = !runningScene<TAVRankScene>() && mayReplaceScene();
    switch (m_op) {
        case TAVMsgLadder::GetChallengeLadder:
            if (mayOpenLadder) TAVSceneManager::gotoRank(ladderList, challengeTimes);
            for (auto* ladder : openViews<TAVRankView>())
                ladder->refreshChallengeLadderView(ladderList, challengeTimes);
            break;
        case TAVMsgLadder::GetBattleLog:
            if (mayOpenLadder) TAVSceneManager::regotoRank(battleLogList);
            for (auto* ladder : openViews<TAVRankView>()) ladder->refreshLadderBattleLogView(battleLogList);
            break;
        // The ranking never opens the ladder scene; it only updates views that are already there.
        case TAVMsgLadder::BrowseTopLadder:
            log("%d,%d", myRank, resetTime);
            for (auto* ladder : openViews<TAVRankView>())
                ladder->refreshRankListView(ladderList, myRank, resetTime);
            break;
        case TAVMsgLadder::Challenge:
        case TAVMsgLadder::GetBattleData:
            // If the scene may not be replaced now, the battle is not shown and its controls are
            // not kept for later.
            if (mayReplaceScene()) playBattle();
            break;
        default:
            break;
    }
}

void TAVResponseLadder::playBattle() {
    constexpr int kChallengeTab = 0, kReplayTab = 2;
    constexpr float kFadeSeconds = 0.3f;
    LadderBattleScene* battle = LadderBattleScene::create();
    if (!battle) return;
    battle->initWith(battleReward, battleControls);
    // The tab tells the two uses of the battle scene apart: 0 after a challenge, 2 after a replay.
    battle->setTabFlag(m_op == TAVMsgLadder::Challenge ? kChallengeTab : kReplayTab);
    TAVReplaceSceneAction::fadeTo(battle, kFadeSeconds);
}
