/*
 * Handles the answers about dungeons. m_op decides both what parseDataBlock reads and what execute
 * does: rewards go to the open lottery popups, a bought number of tries goes to CWorld, and the
 * text of a sweep is left there. In all three cases the open dungeon windows are told to refresh.
 */
#include "game/answers/response/TAVResponseDungeon.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/net/msg/TAVMsgDungeon.h"
#include "game/view/dungeon/DungeonListener.h"
#include "game/view/dungeon/TAVDungeonLotteryPopupView.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/widget/Toasts.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using engine::log;

namespace {

// Reaches each open window that is a DungeonListener, whatever its class.
void refreshDungeons() {
    for (auto* window : openViews<DungeonListener>()) window->onDungeonsChanged();
}

}  // namespace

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
        // Item and count are stored flat, one after the other: item 7 twice and item 9 once give
        // 7, 2, 9, 1. The loop ends early if the data runs out.
        for (int left = in->readByte(); left > 0 && in->canReadNext(); --left) {
            lotteryList.push_back(in->readInt());
            lotteryList.push_back(in->readByte());
        }
    }
}

void TAVResponseDungeon::execute() {
    log("ResponseDungeon::execute");
    if (toastFailure()) return;
    switch (m_op) {
        case TAVMsgDungeon::GetReward:
            // This is the number of values, twice the number of rewards.
            log("refreshDungeonLotteryView = %zu", lotteryList.size());
            for (auto* lottery : openViews<TAVDungeonLotteryPopupView>())
                lottery->setLotteryReward(lotteryList);
            refreshDungeons();
            break;
        case TAVMsgDungeon::BuyChallengeCount:
            // Set before the refresh, so that the windows can already find the new number in
            // CWorld.
            CWorld::instance()->setExtDungeonChallengeCount(dungeonID, extChallengeCount);
            Toasts::showToastText(rcText);
            refreshDungeons();
            break;
        case TAVMsgDungeon::SweepDungeon:
            refreshDungeons();
            // The text is handed to CWorld and not toasted here.
            CWorld::instance()->setRewardDungeonMsg(rcText);
            break;
        default:
            break;
    }
}
