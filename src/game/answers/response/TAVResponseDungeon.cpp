#include "game/answers/response/TAVResponseDungeon.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/net/msg/TAVMsgDungeon.h"
#include "game/view/TAVViewHelper.h"
#include "game/view/scene/RunningScene.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseDungeon::toString() {
    return RecordText("Dungeon " + TAVResponse::toString()).add("m_op", m_op);
}

void TAVResponseDungeon::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    m_op = in->readSignedByte();
    if (m_op == TAVMsgDungeon::BuyChallengeCount) {
        dungeonID = in->readInt();
        extChallengeCount = in->readByte();
    } else if (m_op == TAVMsgDungeon::GetReward) {
        for (int left = in->readByte(); left > 0 && in->canReadNext(); --left) {
            lotteryList.push_back(in->readInt());
            lotteryList.push_back(in->readByte());
        }
    }
}

void TAVResponseDungeon::execute() {
    log("ResponseDungeon::execute");
    if (toastFailure()) return;
    auto* scene = runningScene<TAVWorldScene>();
    switch (m_op) {
        case TAVMsgDungeon::GetReward:
            if (!scene) break;
            scene->refreshDungeonLotteryView(lotteryList);
            scene->refreshDungeonView();
            break;
        case TAVMsgDungeon::BuyChallengeCount:
            CWorld::instance()->setExtDungeonChallengeCount(dungeonID, extChallengeCount);
            TAVViewHelper::showToastText(rcText);
            if (scene) scene->refreshDungeonView();
            break;
        case TAVMsgDungeon::SweepDungeon:
            if (scene) scene->refreshDungeonView();
            CWorld::instance()->setRewardDungeonMsg(rcText);
            break;
        default:
            break;
    }
}
